#!/usr/bin/env bash
# Starts the real program on a virtual screen and clicks through it, drawn on the CPU and, where there is OpenGL, with that.
# Fails when it doesn't come up, logs an error or hangs. `smoke.sh cpu` tries only one of the two.
set -euo pipefail
root=$(cd "$(dirname "$0")/.." && pwd)
source "$root/scripts/common.sh"
"$root/scripts/setup.sh" --screen
"$root/play" --build

work=$(mktemp -d)
game= last_x=0 last_y=0
program="$root/play"
Xvfb -displayfd 3 -screen 0 1920x1080x24 -fbdir "$work" 3>"$work/display" 2>/dev/null &
screen=$!
trap 'kill -KILL $game 2>/dev/null || true; kill $screen; rm -rf "$work"' EXIT

fail() {
    { echo "smoke test failed: $1"; latest shows; latest offers; cat "$work/errors"; } >&2
    exit 1
}

latest() { grep -a "^$1" "$work/trace" | tail -1 | tr '\t' '\n' || true; }

is_running() { kill -0 "$game" 2>/dev/null; }

has_ended() { ! is_running; }

# await WHAT COMMAND…: gives the command a minute to come true.
await() {
    local deadline=$((SECONDS + 60))
    until "${@:2}"; do
        [ -z "$game" ] || is_running || "${@:2}" || fail "the game ended while waiting for $1"
        [ $SECONDS -lt $deadline ] || fail "waited in vain for $1"
        sleep 0.1
    done
}

shows() { [[ $(latest shows) == *"$1"* ]]; }

# Where the topmost thing with this caption lies, or else one whose caption contains it.
place_of() {
    latest offers | awk -v wanted="$1" '{ caption = $0; sub(/^[^ ]* [^ ]* /, "", caption) }
        NR > 1 && caption == wanted { exact = $1 " " $2 } NR > 1 && index(caption, wanted) { near = $1 " " $2 }
        END { print exact ? exact : near }'
}

rests() { place=$(place_of "$1") && [ -n "$place" ] && sleep 0.2 && [ "$place" = "$(place_of "$1")" ]; }

covers() { [ -z "$(place_of "$1")" ]; }

see() { await "「$1」" shows "$1"; }

# Two clicks in one place and in haste would be a double click, whose second half the game withholds from a new button.
click_place() {
    local x=${place% *} y=${place#* }
    if (((x - last_x) ** 2 + (y - last_y) ** 2 < 50 ** 2)); then sleep 0.6; fi
    last_x=$x last_y=$y
    xdotool mousemove --window "$window" $place click 1
}

click() {
    await "a button 「$1」" rests "$1"
    click_place
}

press() { xdotool key "$1"; }

write() { LC_ALL=C.UTF-8 xdotool type --delay 400 "$1"; }

start() {
    : >"$work/trace"
    "$program" --trace --seed 1 --data "$work/data-$1" --renderer "$1" "${@:2}" >"$work/trace" 2>"$work/errors" &
    game=$!
    await "the first frame" grep -q '^offers' "$work/trace"
    window=$(xdotool search --onlyvisible --pid "$game" | tail -1)
    xdotool windowfocus "$window"
}

quit() {
    kill -TERM "$game"
    await "the game to end" has_ended
    wait "$game" || fail "the game ended with status $?"
    game=
    ! grep -q '^Error' "$work/errors" || fail "the game logged an error"
}

source "$root/scripts/smoke-clicks.sh"

touch "$work/trace" "$work/errors"
await "the virtual screen" test -s "$work/display"
DISPLAY=":$(cat "$work/display")"
export DISPLAY SDL_VIDEO_DRIVER=x11 SDL_AUDIO_DRIVER=dummy

renderers=cpu
if compgen -G '/usr/lib/*/dri/swrast_dri.so' >/dev/null && compgen -G '/usr/lib/*/libGL.so.1' >/dev/null; then renderers+=" gl"; fi
for renderer in ${1:-$renderers}; do
    start "$renderer"
    play_through
    quit
    echo "smoke test passed: $renderer, $(grep -ac '^frame' "$work/trace") frames"
    start "$renderer" --sample "$root/artifacts/bin/Tools/release/Fenggu.Tools.dll" battle/deploy
    fight_battle
    quit
    echo "battle fought: $renderer"
done

is_still() { local frames; frames=$(grep -ac '^frame' "$work/trace") && sleep 1 && [ "$frames" = "$(grep -ac '^frame' "$work/trace")" ]; }

# title PICTURE: starts the program, and copies the screen once its title page has come to rest.
title() {
    start cpu
    see 建安风骨
    await "a title page at rest" is_still
    cp "$work/Xvfb_screen0" "$1"
    quit
}

# publish FOLDER OPTION…
publish() {
    local command=(quietly dotnet publish "$root/src/Desktop" --configuration Release --self-contained --output "$@")
    "${command[@]}" || "${command[@]}" -p:Precompile=false
    local library
    for library in Microsoft.NETCore.App.Runtime SkiaSharp.NativeAssets ppy.SDL3-CS; do
        compgen -G "$1/licences/$library*/LICENSE*" >/dev/null || fail "$1 lacks the licence of $library"
    done
}

# As a player gets it: published with its runtime, in a folder of its own, and on a system without any font.
title "$work/here"
publish "$work/game" --use-current-runtime
program="$work/game/Fenggu.Desktop"
echo '<fontconfig></fontconfig>' >"$work/no-fonts"
FONTCONFIG_FILE="$work/no-fonts" title "$work/there"
cmp "$work/here" "$work/there" || fail "the published program looks different where no font is installed"
echo "the published program starts, and looks the same without a font on the system"

# Whoever starts it again from its icon reads no console.
two_windows() { [ "$(xdotool search --onlyvisible --name . | wc -l)" = 2 ]; }
start cpu
"$program" --data "$work/data-cpu" 2>/dev/null &
second=$!
await "a window that says that it runs already" two_windows
kill -TERM $second
quit
echo "a second start is answered"

# Where no window can be seen, none waits to be read.
timeout --signal KILL 30 env -u DISPLAY -u WAYLAND_DISPLAY SDL_VIDEO_DRIVER=dummy "$program" --unknown 2>/dev/null && status=0 || status=$?
[ $status = 1 ] || fail "without a screen a notice ended with status $status"

# An X server that refuses an OpenGL context would by default end the program.
said=$(LIBGL_ALWAYS_INDIRECT=1 timeout 60 "$program" --trace --renderer gl --data "$work/data-refused" 2>&1) || true
[[ $said == *"--renderer cpu"* ]] || fail "where OpenGL is refused the game says: $said"

for system in win-x64 osx-arm64; do
    publish "$work/$system" --runtime "$system"
    [ -f "$work/$system/Fenggu.Desktop" ] || [ -f "$work/$system/Fenggu.Desktop.exe" ] || fail "there is no program for $system"
    cmp "$work/game/LXGWWenKai-Bold.ttf" "$work/$system/LXGWWenKai-Bold.ttf" || fail "the program for $system lacks its font"
    echo "published: $system"
done
