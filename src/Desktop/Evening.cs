/*
 * Plays a scripted evening through the user interface and checks how much memory the process
 * takes. Run goes from signing in through three lessons, a film and a minute of talk, and each
 * stage leaves the app on the screen where the next begins. Find waits for a screen by stepping
 * the world, and Tap and Type build on it. LookOn runs between steps to show the window, slow the
 * pace and record the peak, while Tell prints the figure of the moment.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;
using Kestova.App;
using Kestova.Lessons;

namespace Kestova.Desktop;

/// <summary>A new family's first evening in the real window, in quick motion: it signs in, the child plays a lesson in each of three camps, they watch a film, and talk into the microphone for a minute.</summary>
sealed class Evening(World world, Window window)
{
    /// <summary>
    /// The first three are limits in megabytes, the last is the length of the talk in seconds.
    /// </summary>
    const int MostAtHome = 280, MostInParts = 320, MostForTalk = 100, Minute = 60;

    /// <summary>
    /// One process object is kept and refreshed for each reading.
    /// </summary>
    static readonly Process self = Process.GetCurrentProcess();

    readonly LessonStage stage = new(world);
    int steps;
    /// <summary>
    /// The peak since Speak last set it to 0, sampled in LookOn. PlayLesson has a local of the same
    /// name that hides it.
    /// </summary>
    double most;

    // Somebody says the same again and again.
    static float[] Talk()
    {
        var line = ((Clip)"say:I like red. Do you like red, too? ").ToSamples(Microphone.Rate);
        // The line is repeated by its index modulo its length until 60 seconds of samples are
        // filled.
        return [.. Enumerable.Range(0, Minute * Microphone.Rate).Select(i => line[i % line.Length])];
    }

    public int Run(string data)
    {
        SignIn();
        Tell("at home");
        Tap("startButton");
        var inParts = PlayLesson();
        foreach (var camp in new[] { 6, 9 })
        {
            Tell("at home again");
            Tap($"CAMP {camp}");
            Tap("lesson 2");
            inParts = Math.Max(inParts, PlayLesson());
            Tap("back_Button");
        }
        // Waits until home is back, so that the next figure isn't taken in the middle of a change
        // of screens.
        Find("startButton");
        Tell("at home after three lessons of three camps");
        WatchFilm();
        var isTalkCheap = Speak();
        var end = Tell("at home at last");
        // The whole folder goes, so it must be one that was made for this run.
        Directory.Delete(data, recursive: true);
        return end < MostAtHome && inParts < MostInParts && isTalkCheap ? 0 : 1;
    }

    /// <summary>Gives the most memory that one of its parts took.</summary>
    double PlayLesson()
    {
        var child = new TirelessChild(stage) { Onlooker = LookOn };
        var (part, most) = (0, 0.0);
        // Each part is measured once, after the first PlayOn in it. If that call already leads
        // from part 2 into part 3, part 2 is not measured, because the figure would belong to the
        // next one.
        while (!stage.Player.lessonQuizResultPanel!.Shown)
        {
            var isNew = part != User.cur_part_id;
            part = User.cur_part_id;
            child.PlayOn();
            if (isNew && part == User.cur_part_id) most = Math.Max(most, Tell($"in part {part} of lesson {User.level_id}.{User.cur_lesson_id}"));
        }
        Tell("at the prize");
        Tap("MenuBtn");
        Tap("exitButton");
        Tap("ListenCamp_ExitLearn_Alert/card/button1");
        return most;
    }

    void WatchFilm()
    {
        Tap("videoButton");
        Tap("CAMP 1");
        Tap("film 1");
        // The pause button shows that the film runs. Its end is then awaited in a plain loop,
        // because Find gives up after 60 on the world's clock.
        Find("pauseButton");
        while (stage.Find("playButton") is null) Step();
        Tell("after a film");
        Tap("VideoPlayerObj/closeButton");
        Tap("back_Button");
        Tap("backButton");
        Find("startButton");
        Tell("at home after it");
    }

    /// <summary>Nobody presses the button that stops it. What that takes is given back soon.</summary>
    bool Speak()
    {
        ((SdlDesk)world.Desk).Recording = Talk();
        Tap("talkingButton");
        Tap("CAMP 1");
        Tap("content/lesson");
        Find("startRecordButton");
        var before = Tell("before a minute of talk");
        // From here the peak covers only the recording and what follows it.
        most = 0;
        Tap("startRecordButton");
        Find("stopRecordButton");
        while (stage.Find("scoreBtnGroup") is null) Step();
        Console.WriteLine($"{most,4:0} MB at most meanwhile");
        // Ten seconds by the real clock, with the world still stepping meanwhile.
        for (var later = Stopwatch.StartNew(); later.Elapsed.TotalSeconds < 10;) Step();
        var after = Tell("ten seconds later");
        ((SdlDesk)world.Desk).Recording = null;
        Tap("back_Button");
        Tap("back_Button");
        Tap("backButton");
        Find("startButton");
        // With 200 MB before, the peak must stay below 300 and the later figure below 233, as 100
        // / 3 is cut to 33.
        return most - before < MostForTalk && after - before < MostForTalk / 3;
    }

    static Model.LearnData User => UserController.Instance.GetCurrentLearnData();

    void SignIn()
    {
        Tap("closeButton");
        Tap("agree_Button");
        Tap("privacyToggle");
        Type("phone_InputField", "13800138000");
        Tap("sendSMS_Button");
        // The code is read from the message on the screen: the first run of four or more digits in
        // its joined labels.
        Type("sms_InputField", Regex.Match(string.Concat(Find("Message").AllBelow<Label>().Select(l => l.Text)), "[0-9]{4,}").Value);
        Tap("login_Button");
        Type("name_InputField", "Lily");
        Tap("start_Button");
        Tap("Tutorial_Video_Alert/card/button1");
    }

    // Screens slide in, and the service answers in real time.
    Node Find(string path)
    {
        for (var end = world.Time + 60; world.Time < end; Step())
        {
            if (stage.Find(path) is null) continue;
            for (var i = 0; i < 60; i++) Step();
            // Looked up again, since the tree may have changed during the 60 steps.
            return stage[path];
        }
        throw new Trouble($"\"{path}\" never came.");
    }

    void Tap(string path) => stage.Tap(Find(path));

    void Type(string path, string text)
    {
        // Called only to wait; typing goes by the path.
        Find(path);
        stage.Type(path, text);
    }

    /// <summary>
    /// The waits in Find, WatchFilm and Speak go through here, so the peak is sampled during them
    /// too.
    /// </summary>
    void Step()
    {
        world.Step();
        LookOn();
    }

    // Five times as quick as life.
    void LookOn()
    {
        window.LookOn();
        // Four of five calls return here; the fifth measures and sleeps 16 ms, about one frame at
        // 60 a second.
        if (++steps % 5 != 0) return;
        most = Math.Max(most, Taken());
        Thread.Sleep(16);
    }

    static double Taken()
    {
        // A Process keeps its first readings until it is refreshed.
        self.Refresh();
        return self.WorkingSet64 / 1e6;
    }

    static double Tell(string where)
    {
        var megabytes = Taken();
        Console.WriteLine($"{megabytes,4:0} MB {where}");
        return megabytes;
    }
}
