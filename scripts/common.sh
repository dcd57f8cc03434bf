# Shared by play, test and dev. They run on a Mac too, with its bash 3.2 and BSD tools.
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1
# A fresh system has no ICU, without which the SDK's commands crash. Neither they nor the game need it.
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1

"$(dirname "${BASH_SOURCE[0]}")/setup.sh"
if [ -x "$HOME/.dotnet/dotnet" ] && ! grep -q '^10\.' <<<"$(dotnet --list-sdks 2>/dev/null)"; then
    export DOTNET_ROOT="$HOME/.dotnet" PATH="$HOME/.dotnet:$PATH"
fi

# quietly COMMAND…: silent unless it fails.
quietly() {
    local output
    output=$("$@" 2>&1) || { awk '!seen[$0]++' <<<"$output" >&2; return 1; }
}

# build PROJECT debug|release
build() {
    local configuration=Debug
    [ "$2" != release ] || configuration=Release
    quietly dotnet build "$1" --configuration $configuration --verbosity quiet -clp:NoSummary -maxCpuCount:2
}
