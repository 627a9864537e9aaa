@echo off
rem Builds the game and starts it with the given options. play.cmd --help lists them.
setlocal
cd /d "%~dp0"
dotnet --version >nul 2>&1
if errorlevel 1 (
    echo Brakkel needs the .NET 10 SDK: install it from https://dotnet.microsoft.com/download and start again. >&2
    goto failed
)
rem Always for x64, because raylib has no library for Windows on Arm, which runs these programs, too.
dotnet publish src/Desktop -c Release -r win-x64 -p:StaysHere=true -o artifacts/play -v quiet -nologo -clp:ErrorsOnly
if errorlevel 1 goto failed
artifacts\play\Brakkel.exe %*
if not errorlevel 1 exit /b 0

:failed
rem A window that was opened by a double click would close before anyone could read why.
pause
exit /b 1
