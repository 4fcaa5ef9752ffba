#!/bin/sh
# Makes the voice message of the sample world: Kofi holds his phone towards the stadium's organ. Run it
# by hand; needs ffmpeg and bc.
at=0
organ=0
play() { # pitch in hertz, length in seconds
  t="(t-$at)"
  tone="sin(2*PI*$1*t)+0.5*sin(4*PI*$1*t)+0.35*sin(6*PI*$1*t)+0.2*sin(PI*$1*t)"
  organ="$organ+between(t,$at,$at+$2)*0.16*min(1,min($t*60,($2-$t)*30))*($tone)"
  at=$(echo "$at+$2" | bc)
}
for up in 1 1.122 1.26; do
  for note in "392 .25" "523 .25" "659 .25" "784 .5" "659 .25" "784 1.1"; do
    set -- $note
    play "$(echo "$1*$up" | bc -l)" "$2"
  done
done
play 1319 1.6
mkdir -p server/media/chat
ffmpeg -y -loglevel error -f lavfi -i "aevalsrc='$organ':s=22050:d=$at" \
  -af "aecho=0.8:0.6:90|170:0.35|0.2,lowpass=f=3400,volume=10dB" \
  -ac 1 -b:a 32k -map_metadata -1 server/media/chat/organ.mp3
