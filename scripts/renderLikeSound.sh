#!/bin/sh
# Makes the sound of a like: two soft bubbles, the second one higher. Run it by hand; needs ffmpeg.
bubble() { # start in seconds, pitch in hertz, loudness
  echo "gte(t,$1)*$3*min(1,(t-$1)*250)*exp(-24*(t-$1))*(sin(2*PI*(t-$1)*($2+$2*2.2*(t-$1)))+0.18*sin(4*PI*(t-$1)*($2+$2*2.2*(t-$1))))"
}
mkdir -p src/assets/audio
ffmpeg -y -loglevel error -f lavfi -i "aevalsrc='$(bubble 0 392 0.42)+$(bubble 0.075 587 0.5)':s=44100:d=0.34" \
  -af "lowpass=f=3800,afade=t=out:st=0.26:d=0.08" -ac 1 -b:a 64k -map_metadata -1 src/assets/audio/likeaudio.mp3
