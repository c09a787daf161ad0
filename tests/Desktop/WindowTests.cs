/*
 * Runs the built program as a process of its own on an Xvfb screen and judges it from outside, by
 * pixel colours, exit codes and what it writes to standard error. To know where to tap or look, a
 * test builds the same scene in a Stage of its own, asks a node for a place and turns that into
 * screen pixels with OnScreen. Started processes and Folder belong to the base class: its Dispose
 * kills the processes and deletes the folder, which also holds the screen's pixels. The last two
 * tests open no window: one runs a file dialog inside the test process, the other exports lessons
 * and reads them back.
 */
using System.Diagnostics;
using Kestova.Camps;
using Kestova.Desktop;
using Kestova.Service;

namespace Kestova.Tests.Desktop;

/// <summary>The real program in a real window on a screen that nobody sees.</summary>
public sealed class WindowTests : VirtualScreen
{
    [Theory]
    [InlineData("--opengl")]
    [InlineData("--software", "--size", "2560x1440")]
    // On a screen of twice the density half the size fills it.
    [InlineData("--software", "--size", "640x360")]
    public void A_click_on_a_button_shows_its_effect(params string[] how)
    {
        if (!OperatingSystem.IsLinux()) return;
        var kestova = Open(["--part", "gallery", .. how]);

        // The same scene tells where things are.
        var stage = new Stage();
        stage.Add(Gallery.Build());
        stage.Frame();
        var (button, star) = (OnScreen(stage["star"].FromHere(new(-195, 5))), OnScreen(stage["stars"][0].Middle));
        // The message is built even when the check holds, once Shows has returned. Asking
        // HasExited first keeps ReadToEnd from blocking on a program that is still running.
        Assert.True(Shows(button, Color.Orange), "the gallery never came: " + (kestova.HasExited ? kestova.StandardError.ReadToEnd() : "a blank window"));
        // The star must be dark before the tap, or its yellow afterwards would prove nothing.
        Assert.False(IsNear(Pixel(star), Color.Yellow));

        Tap(button);
        Assert.True(Shows(star, Color.Yellow), "the click gave no star");
    }

    [Theory]
    [InlineData("Kestova needs a screen", "--part", "gallery")]
    [InlineData("There is no part \"C99\"", "--part", "C99", "--picture", "x.png")]
    [InlineData("Could not find a part of the path '/no/x.png'", "--part", "gallery", "--picture", "/no/x.png")]
    [InlineData("--size needs width and height", "--size", "big")]
    [InlineData("--part needs a value", "--part")]
    public void What_cannot_work_is_said_in_one_line(string message, params string[] arguments)
    {
        // Nothing opened a screen here. Only the first case is about that; the others must fail
        // for their own reason all the same.
        if (OperatingSystem.IsLinux()) AssertSays(message, Start("dotnet", [Program, .. arguments]));
    }

    [Fact]
    public void A_folder_that_takes_nothing_is_named_and_one_in_use_is_left_alone()
    {
        if (!OperatingSystem.IsLinux()) return;
        // Open already puts "--data" with Folder in front, so the option comes twice and the
        // message shows that the later one counts.
        AssertTells("Kestova can't keep anything in /proc/kestova", Open("--data", "/proc/kestova"));
        AssertSays("Could not find file '/proc/kestova'", Start("dotnet", Path.Combine(AppContext.BaseDirectory, "Kestova.Service.dll"), "--data", "/proc/kestova", "--port", "0"));
        // An exclusive handle makes the folder look in use, though no running program stands
        // behind it that could come forward. The screen opened above serves this start too.
        using var other = new FileStream(Path.Combine(Folder, "in use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        AssertTells("Kestova is open already", Start("dotnet", Program, "--data", Folder));
    }

    // A family reads it in a window, and closes that.
    void AssertTells(string message, Process kestova)
    {
        // Only one line is read: the program lives on until its window is closed, so reading to
        // the end would block here.
        Assert.StartsWith(message, kestova.StandardError.ReadLine());
        var stage = new Stage();
        stage.Add(Apology.Build("…"));
        // This scene was built with another text than the real one, so the button's place must not
        // depend on the message.
        var close = OnScreen(stage["close"].FromHere(new(-150, 0)));
        Assert.True(Shows(close, Color.Orange), "no window came");
        Tap(close);
        Assert.True(kestova.WaitForExit(Patience));
        Assert.Equal(1, kestova.ExitCode);
    }

    [Fact]
    public void A_second_start_brings_the_open_window_forward()
    {
        if (!OperatingSystem.IsLinux()) return;
        Open();
        Assert.True(SpinWait.SpinUntil(() => !IsNear(Pixel(new(640, 20)), Color.Black), Patience), "the app never came");
        // Another window covers it.
        Start("dotnet", Program, "--part", "gallery");
        var stage = new Stage();
        stage.Add(Gallery.Build());
        var button = OnScreen(stage["star"].FromHere(new(-195, 5)));
        Assert.True(Shows(button, Color.Orange), "the gallery never came");

        // It shares the data folder with the first program, unlike the gallery, and must hand over
        // and end with 0. The button's orange then vanishes because the app covers the gallery
        // again.
        var second = Start("dotnet", Program, "--data", Folder);
        Assert.True(second.WaitForExit(Patience));
        Assert.Equal(0, second.ExitCode);
        Assert.True(SpinWait.SpinUntil(() => !IsNear(Pixel(button), Color.Orange), Patience), "the app stayed behind");
    }

    static void AssertSays(string message, Process kestova)
    {
        // Reading before waiting matters: a program that fills the pipe would never end if nobody
        // emptied it.
        var said = kestova.StandardError.ReadToEnd();
        kestova.WaitForExit();
        Assert.StartsWith(message, said);
        Assert.Single(said.TrimEnd().Split('\n'));
        Assert.Equal(1, kestova.ExitCode);
    }

    [Fact]
    public unsafe void A_cancelled_dialog_saves_nothing_and_the_app_goes_on()
    {
        if (!OperatingSystem.IsLinux()) return;
        var dialog = Path.Combine(Folder, "zenity");
        File.WriteAllText(dialog, "#!/bin/sh\n[ $1 = --version ]");
        File.SetUnixFileMode(dialog, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        // On Unix, .NET keeps its own copy of the environment, so PATH is set through SDL for
        // native code to see it. Folder comes first, so the script is found before an installed
        // zenity.
        SDL.SDL3.SDL_setenv_unsafe("PATH", $"{Folder}:{Environment.GetEnvironmentVariable("PATH")}", 1);
        SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_FILE_DIALOG_DRIVER, "zenity"u8);

        var stage = new Stage();
        bool? isSaved = null;
        new SdlDesk(null, stage.World, Folder).SaveFile("card.png", [1], saved => isSaved = saved);
        // Null means that nobody has called back yet, which is not the same as false, told but not
        // saved. Frames go on while waiting, on this same thread.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            stage.Frame();
            return isSaved is not null;
        }, Patience), "nobody was told");
        Assert.False(isSaved);
    }

    [Fact]
    public void A_service_that_runs_alone_gets_the_lessons()
    {
        var folder = Path.Combine(Folder, "lessons");
        Assert.True(Start("dotnet", Program, "--export", folder).WaitForExit(5 * Patience));
        var content = new FolderContent(folder);
        Assert.Equal("C1_L01_V1", SceneFile.Read("C1_L01_V1", content.Scene("C1_L01_V1")!)!.Name);
        // The lesson's own class is the measure for what was exported and read back.
        var (written, exported) = (new C1_L01().Summary, content.Lesson(1, 1)!);
        Assert.Equal((written.Title, written.Words[0].Text), (exported.Title, exported.Words[0].Text));
    }
}
