#!/bin/sh
# Makes the sounds of the chat. Run it by hand; needs ffmpeg.
note() { # start in seconds, pitch in hertz, loudness, how fast it fades
  echo "gte(t,$1)*$3*min(1,(t-$1)*150)*exp(-$4*(t-$1))*(sin(2*PI*$2*(t-$1))+0.25*sin(4*PI*$2*(t-$1)))"
}
sound() { # file, length in seconds, samples a second, notes
  ffmpeg -y -loglevel error -f lavfi -i "aevalsrc='$4':s=$3:d=$2" \
    -ac 1 -c:a pcm_s16le -map_metadata -1 -fflags +bitexact "src/assets/audio/$1.wav"
}
sound incomingmessage 0.5 22050 "$(note 0 659 0.3 12)+$(note 0.1 988 0.35 12)"
sound incomingothermessage 0.4 22050 "$(note 0 784 0.3 14)"
sound outgoingmessage 0.25 22050 "$(note 0 523 0.25 28)+$(note 0.05 784 0.25 28)"
# These two are played over and over: each ends with its pause.
sound incomingcall 2.4 16000 "$(note 0 659 0.3 5)+$(note 0.2 784 0.3 5)+$(note 0.4 988 0.3 5)+$(note 0.8 784 0.3 5)+$(note 1 988 0.35 4)"
sound outgoingcall 3 8000 'lt(t,1)*min(1,t*60)*min(1,(1-t)*60)*0.15*(sin(2*PI*440*t)+sin(2*PI*480*t))'
