using System.Diagnostics;
using System.Text.RegularExpressions;
using Kestova.App;
using Kestova.Lessons;

namespace Kestova.Desktop;

/// <summary>A new family's first evening in the real window, in quick motion: it signs in, the child plays a whole lesson, and they go home.</summary>
sealed class Evening(World world, Window window)
{
    const int MostMegabytes = 205;

    static readonly Process self = Process.GetCurrentProcess();

    readonly LessonStage stage = new(world);
    int steps;

    public int Run(string data)
    {
        SignIn();
        Tell("at home");
        Tap("startButton");
        var child = new TirelessChild(stage) { Onlooker = LookOn };
        var part = 0;
        while (!stage.Player.lessonQuizResultPanel!.Shown)
        {
            child.PlayOn();
            if (part == User.cur_part_id) continue;
            part = User.cur_part_id;
            Tell($"in part {part}");
        }
        var most = Tell("at the prize");
        Tap("MenuBtn");
        Tap("exitButton");
        Tap("ListenCamp_ExitLearn_Alert/card/button1");
        Find("startButton");
        Tell("at home again");
        Directory.Delete(data, recursive: true);
        return most < MostMegabytes ? 0 : 1;
    }

    static Model.LearnData User => UserController.Instance.GetCurrentLearnData();

    void SignIn()
    {
        Tap("closeButton");
        Tap("agree_Button");
        Tap("privacyToggle");
        Type("phone_InputField", "13800138000");
        Tap("sendSMS_Button");
        Type("sms_InputField", Regex.Match(string.Concat(Find("Message").AllBelow<Label>().Select(l => l.Text)), "[0-9]{4,}").Value);
        Tap("login_Button");
        Type("name_InputField", "Lily");
        Tap("start_Button");
        Tap("Tutorial_Video_Alert/card/button1");
    }

    // Screens slide in, and the service answers in real time.
    Node Find(string path)
    {
        for (var end = world.Time + 60; world.Time < end; world.Step())
        {
            LookOn();
            if (stage.Find(path) is null) continue;
            for (var i = 0; i < 60; i++)
            {
                world.Step();
                LookOn();
            }
            return stage[path];
        }
        throw new Trouble($"\"{path}\" never came.");
    }

    void Tap(string path) => stage.Tap(Find(path));

    void Type(string path, string text)
    {
        Find(path);
        stage.Type(path, text);
    }

    // Five times as quick as life.
    void LookOn()
    {
        window.LookOn();
        if (++steps % 5 == 0) Thread.Sleep(16);
    }

    static double Tell(string where)
    {
        self.Refresh();
        var megabytes = self.WorkingSet64 / 1e6;
        Console.WriteLine($"{megabytes,4:0} MB {where}");
        return megabytes;
    }
}
