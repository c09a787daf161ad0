namespace Kestova.Camps;

// Everything in the escape room opens something, and Fox does it all lying down.
public sealed partial class C10_L05
{
    // On his back, with his eyes open: that's how he finds the code.
    static Node Lying(float x, float size = 1.15f) => Friend("fox", x, Pose.Sleep, size).Feels(Feeling.Surprised);

    public Node V5()
    {
        Node locked = Pic(Door, 690, -30, 620), pip = Friend("pip", -640, Pose.Shrug, 1.2f), mei = Friend("mei", -640, Pose.Head, 1.1f), fox = Friend("fox", -640, Pose.Knock, 1.05f);
        return AskOnPages(Place.Cave, "robot",
            new("Seven numbers, and the lock says yes.", "code", Behind("#BFC9E8",
                Friend("robot", -660, Pose.Hush, 1.05f),
                Spot("countdown", -190, 60, 480, 300, Pic(Countdown, -190, 60, 480).Floating()),
                Spot("code", 430, 40, 640, 860, Locked(Code, 430, 40, 860), Locked(Code, 430, 40, 860), Pic("✨", 700, 260, 230).Comes(.2f))),
                "Don't tell anybody! Oh, that was me."),
            new("Five, four, three … What counts backwards?", "countdown", Page(Place.Laboratory,
                pip,
                Spot("clock", -190, -120, 420, 420, Pic("⏰", -190, -120, 420)),
                Spot("countdown", 400, 120, 760, 430, Pic(Countdown, 400, 120, 720), Display(400, 120, 330, "5", "4", "3", "2", "1"), new Instead { of = pip }, Friend("pip", -640, Pose.Run, 1.2f).FacingRight().Walks(-550, .1f))).Bare(),
                "A countdown never waits."),
            new("It has doors, but you can't go through them.", "cupboard", Page(Place.Bedroom,
                mei,
                Spot("door", -200, -20, 480, 640, Pic(Door, -200, -20, 640)),
                Spot("cupboard", 430, 0, 640, 760, Pic(Cupboard, 430, 0, 760), Pic(Cupboard, 430, 0, 760), AsOne(Enumerable.Range(0, 9).Select(i => Pic("🧸", 430, 60, 210).Moves(-300 + i * 110, -250 + i % 3 * 90, .1f + i * .08f, .6f))))).Bare(),
                "Help! A hundred teddies live there."),
            new("One finger, and the lift goes up. What do you touch?", "button", Page(Place.Museum,
            [
                Spot("hint", -520, 20, 420, 500, Pic(Hint, -520, 20, 500).Floating()),
                Scenic.Box(60, 0, 470, 470, 40, "#DCE4F0", "#A7B3CC"),
                Spot("button", 60, 0, 480, 420, Pic(Button, 60, 0, 420).Floating(), Pic(Button, 60, 0, 420).Floating().Grows(.9f, .1f, .2f).Grows(1.1f, .3f, .2f)),
                .. Lift(620, Friend("bear", 620, Pose.Wave, 1, -315)),
            ]).Bare(),
                "Every finger loves a button. Boop!"),
            new("Lie down and look. What's over you?", "ceiling", Behind("#BFE3F5",
                Lying(-560),
                Spot("ceiling", 100, 435, 1400, 200, Overhead(written: false), Overhead(read: 7)),
                Spot("carpet", 360, -280, 560, 220, Pic("carpet", 360, -250, 460))),
                "Fox knows it best."),
            new("You're nearly there, and somebody helps a little.", "hint", Page(Place.Library,
                Friend("owl", -640, Pose.Hush, 1.15f),
                Spot("countdown", -150, 40, 480, 300, Pic(Countdown, -150, 40, 480).Floating()),
                Spot("hint", 430, 20, 560, 660, Pic(Hint, 430, 20, 680).Floating(), Pic(Hint, 430, 20, 680).Floating().Moves(430, 80, .1f, .4f), Friend("🪰", 720, Pose.Fly, .6f, 260))).Bare(),
                "Only a little! Look where it points."),
            new("Run, Fox, run! What's he doing?", "escape", Behind("#F2E2A8",
                Spot("sleep", -640, -240, 520, 260, Friend("panda", -640, Pose.Sleep, .75f)),
                Spot("escape", 160, 0, 700, 780, Pic(Escape, 160, 0, 780), Pic(Open, 200, 20, 780), Friend("fox", 160, Pose.Cheer, 1, -320).Meant())),
                "The great escape! Bye-bye, room!"));
    }

    // The last door of the museum: each sentence comes true.
    public Node V9()
    {
        var part = new C10_L05_V9();
        static Node Inside(params IEnumerable<IPiece?> there) => SentenceStages.AboveWords(new(Place.Laboratory), there);
        return WithCounter(part.OnPages(Place.Museum,
            ("The lift has stopped! How will we get [out]?", "on, in",
                Inside(Lift(0, Friend("pip", 0, Pose.Shrug, 1.1f, -310))),
                Inside(Pic(Open, 0, 40, 770), Friend("pip", 0, Pose.Run, 1.2f).FacingRight().Walks(420, .1f))),
            ("We'll need the [code] for this lock.", "carpet, ceiling",
                Inside(Locked(NoCode, 250, 40, 770), Friend("mei", -360, Pose.Think, 1.15f)),
                Inside(Locked(Code, 250, 40, 770), Friend("mei", -360, Pose.Cheer, 1.15f), Pic("🎉", -60, 290, 200).Comes(.2f))),
            ("Fox looks at the [ceiling].", "floor, button",
                SentenceStages.AboveWords(new(Place.Bedroom), Lying(60)),
                SentenceStages.AboveWords(new(Place.Bedroom, Mood.Night), Lying(60), Friend("🪰", 200, Pose.Fly, .5f, 130), Pic("⭐", -200, 260, 130), Pic("⭐", 460, 290, 130))),
            ("Who put teddies into the [cupboard]?", "countdown, lock",
                SentenceStages.AboveWords(new(Place.Room), Pic(Cupboard, 330, 30, 660), Friend("pip", -360, Pose.Ask, 1.25f)),
                SentenceStages.AboveWords(new(Place.Room), Pic(Cupboard, 330, 30, 660), Friend("bear", 0, Pose.Carry, 1, holds: "🧸").Feels(Feeling.Shy), Friend("pip", -480, Pose.Laugh, 1.25f))),
            ("I don't know it. One little [hint], please!", "door, teddy",
                Inside(Friend("bear", -330, Pose.Beg, 1.1f), Friend("owl", 400, Pose.Stand, 1.2f)),
                Inside(Friend("bear", -330, Pose.Cheer, 1.1f), Friend("owl", 480, Pose.PointUp, 1.2f), Pic("💡", 80, 280, 260).Comes(.1f))),
            ("Don't press that [button]!", "hint, ceiling",
                Inside(Pic(Button, 260, -140, 480), Friend("fox", -330, Pose.Point, 1.1f)),
                SentenceStages.AboveWords(new(Place.Party), Pic(Button, 260, -180, 480), Friend("fox", -330, Pose.Head, 1.1f).Feels(Feeling.Surprised), Pic("🎉", 0, 240, 260).Comes(.1f), Pic("🎉", 560, 200, 260).Comes(.2f), Pic("🎈", 330, 300, 260))),
            ("The [countdown] says eight seconds.", "cupboard, robot",
                Inside(Flat("display", 60, 100, 620, 430, "#2C3352", 60), Text("8", 380, 60, 100, 560, color: "#FF5B5B", weight: 800), Friend("snail", -560, size: .9f)),
                Inside(Flat("display", 60, 100, 620, 430, "#2C3352", 60), Text("8", 380, 60, 100, 560, color: "#FF5B5B", weight: 800), Friend("snail", -560, size: .9f).FacingRight().Feels(Feeling.Worried).Moves(-400, Ground, .1f, 2), Friend("mei", 660, Pose.Run, 1))),
            ("You're too slow, Snail! Please [hurry]!", "sleep, read",
                Inside(Pic(Door, 300, 40, 770), Friend("snail", -420, size: 1.4f).FacingRight()),
                Inside(Pic(Door, 300, 40, 770), Friend("fox", -160, Pose.Run, 1.1f).FacingRight(), Friend("snail", -160, size: .7f, y: 250).Meant(), Pic("💨", -580, -160, 330))),
            ("In three seconds the door will [close].", "open, escape",
                Inside(Pic(Open, 220, 40, 770), Friend("bear", -330, Pose.Run, 1.1f).FacingRight()),
                Inside(Pic(Open, 220, 40, 770), Friend("bear", 60, Pose.Push, 1, -330).FacingRight().AtIt(), Scenic.Box(420, 32, 330, 720, 12, "#BCC7DB", "#7F8DAB").Moves(350, 32, .1f, .6f))),
            ("We did it! That was a great [escape].", "cupboard, code",
                Inside(Pic(Open, 60, 40, 770), Friend("fox", 30, Pose.Jump, 1.1f)),
                SentenceStages.AboveWords(new(Place.Garden), Friend("fox", 60, Pose.Dance, 1.1f), Friend("pip", -520, Pose.Cheer, 1.2f), Friend("mei", 640, Pose.Cheer, 1.05f)))), part, Grows.Rocket);
    }
}
