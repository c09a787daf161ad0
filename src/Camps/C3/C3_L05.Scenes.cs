namespace Kestova.Camps;

/// <summary>It's sports day. Fox can't do much, but he is strong.</summary>
public sealed class C3_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Can you jump?", "🤸🏻");

    public override Place[] Places => [Place.SchoolYard, Place.Park, Place.Playground, Place.Beach, Place.River, Place.Classroom, Place.Park, Place.Hills];

    public override string[] Hosts => ["owl", "rabbit", "bear", "mei", "jun", "panda", "panda", "owl"];

    static Node Jumping(string who, float from, float to, float high, float at, int hops = 1, float size = 1)
    {
        var friend = Friend(who, from, size: size);
        var step = (to - from) / hops;
        for (var i = 0; i < hops; i++)
            friend.Moves(from + step * (i + .5f), Ground + high, at + i * .9f, .4f).Moves(from + step * (i + 1), Ground, at + .4f + i * .9f, .4f);
        return friend;
    }

    static Node Clapping(string who, float x, float at, float size = 1, int claps = 5)
    {
        var friend = Friend(who, x, Pose.Shoulders, size);
        for (var i = 0; i < claps; i++) friend.Does(Pose.Hold, at + i * .6f).Sounds("fx:tap", at + .1f + i * .6f).Does(Pose.Shoulders, at + .3f + i * .6f);
        return friend.Does(Pose.Cheer, at + claps * .6f);
    }

    public Node V1() => Story(
        ([("owl", "Welcome to sports day! Can you jump, Rabbit?"), ("rabbit", "Yes, I can! I can jump far.")],
            Page(Place.SchoolYard, Friend("owl", -760, Pose.Point, .9f), Friend("fox", 760, Pose.Cheer), Jumping("rabbit", -420, 340, 330, 3.4f))),
        ([("owl", "Can you jump, Fox?"), ("fox", "One, two, three … Oh! I can't jump far.")],
            Page(Place.SchoolYard, Friend("owl", -760, Pose.Point, .9f), Friend("rabbit", 700, Pose.Cheer), Jumping("fox", -330, -250, 90, 3.2f).Does(Pose.Think, 4.6f))),
        ([("bear", "Can you kick the ball?"), ("fox", "No, I can't! Where is the ball?")],
            Page(Place.Playground, Friend("bear", -640, Pose.Point), Friend("fox", 0).Turns(14, 2.3f, .2f).Turns(0, 2.6f, .2f).Does(Pose.Think, 3.6f), Figure("⚽", 190, -270, 170).Moves(280, -270, 2.6f, .6f).Turns(-120, 2.6f, .6f))),
        ([("panda", "Let's clap! One, two, three!"), ("fox", "Clap … Oh! I'm too slow.")],
            Page(Place.Playground, Clapping("panda", -560, 1.2f), Clapping("bear", -140, 1.2f), Clapping("fox", 460, 4.4f, claps: 1), Big("👏", -340, 330, 190).Comes(1.4f))),
        ([("rabbit", "I'm so tired. I can't walk home."), ("panda", "Me, too. Who can carry us?")],
            Page(new Backdrop(Place.Park, Mood.Evening), Friend("rabbit", -560, Pose.Sit), Friend("panda", -120, Pose.Sit), Friend("mouse", 280, Pose.Sit), Friend("fox", 720, Pose.Think), Big("💤", -420, 270, 150).Comes(2))),
        ([("fox", "I can! I'm strong!"), ("owl", "Hooray! Fox is number one!")],
            Page(new Backdrop(Place.Park, Mood.Evening), Group("home", -900, 0, 0, 0, Friend("fox", 0, Pose.Cheer), Friend("rabbit", -75, Pose.Sit, .55f, 120), Friend("mouse", 85, Pose.Sit, .65f, 125)).Moves(40, 0, .3f, 3.5f), Friend("owl", 640, Pose.Cheer, .9f), Big("🏆", 400, 260, 270).Comes(4))));

    public Node V2() => Story(
        ([("rabbit", "I can jump. Jump, jump, jump!")], Page(Place.Park, Jumping("rabbit", -780, 660, 300, .5f, 4, 1.2f))),
        ([("🐶", "I can kick. Kick the ball!")],
            Page(Place.Playground, Friend("🐶", -1150, size: 1.2f).Walks(-140), Figure("⚽", 100, -260, 190).Moves(1100, 330, 2.5f, .9f).Turns(-700, 2.5f, .9f).Sounds("fx:bounce", 2.5f))),
        ([("panda", "I can clap. Clap, clap, clap!")], Page(Place.Theatre, Clapping("panda", 0, .6f, 1.35f, 7), Big("👏", 480, 170, 280).Comes(1), Big("👏", -480, 170, 280).Comes(1.6f))),
        ([("snail", "I can run in a race! Run … run … run …")],
            Page(Place.Beach, Friend("snail", -700, size: 1.8f).Moves(-520, Ground, .4f, 5), Friend("fox", -420).Moves(1200, Ground, .5f, 1.6f), Pill("pole", 548, -100, 18, 490, "#8A93A6"), Figure("🏁", 700, 0, 330), Big("💨", -330, -140, 170).Comes(.9f).Leaves(2.4f))),
        ([("mouse", "I'm little, but I'm strong! I can carry Bear.")],
            Page(Place.Hills, Group("carried", 0, 0, 0, 0, Friend("mouse", 0, Pose.Cheer, 1.15f), Friend("bear", 0, Pose.Sit, .72f, 15)).Moves(160, 0, 1.5f, 4), Big("💪", -620, 170, 270).Comes(1.2f))));

    static readonly Word[] words =
    [
        new("jump", "🤸🏻", "I can jump.", "Jump, jump, jump! Which word is it?"), new("kick", "🦵", "I can kick the ball.", "Look at the leg! Which word is it?"), new("clap", "👏", "Clap your hands!", "What can two hands do?"),
        new("race", "🏁", "Let's run a race!", "Who is first? Which word is it?"), new("strong", "💪", "I'm strong.", "Look at this arm! Which word is it?"),
    ];

    public Node V3() => NameThem(words);

    public Node V4() => Dialogue(
        ("mei", "Jun, can you jump?", "🤸🏻"),
        ("jun", "Yes, I can!", "👍"),
        ("mei", "Can you kick a ball?", "⚽"),
        ("jun", "Yes, I can! Very high.", "💨"),
        ("mei", "Can you carry me?", "💪"),
        ("jun", "Yes, I can. I'm strong!", "💪"),
        ("mei", "Can you tidy your room?", "🧸"),
        ("jun", "Oh … no, I can't. I'm so tired!", "😴"));

    public Node V5() => FindThem(
    [
        new("swim", "🏊🏻", "", "Who can swim?"), new("ride", "🚴🏻", "", "Who can ride a bike?"), new("climb", "🧗🏻", "", "Who can climb?"),
        new("run", "🏃🏻", "", "Who can run in a race?"), new("jump", "🤸🏻", "", "Who can jump?"), new("strong", "🏋🏻", "", "Who is very strong?"),
    ], Place.River);

    public Node V6() => ChooseTheWord(words);

    public Node V7() => Song("panda", "heartbeat",
        ("Clap your hands! Clap, clap, clap!", Page(Place.Park, Friend("panda", 0, Pose.Clap, 1.3f), Friend("mei", -560, Pose.Clap), Friend("jun", 560, Pose.Clap))),
        ("Jump up high! Jump, jump, jump!", Page(Place.Park, Jumping("panda", 0, 0, 110, .2f, 4, 1.15f), Jumping("mei", -560, -560, 230, .5f, 4), Jumping("jun", 560, 560, 230, .5f, 4))),
        ("Touch your toes, and turn around!", Page(Place.Park, Friend("panda", 0, Pose.Toes, 1.3f).Does(Pose.Cheer, 2.2f), Friend("mei", -560, Pose.Toes).Does(Pose.Cheer, 2.2f), Friend("jun", 560, Pose.Toes).Does(Pose.Cheer, 2.2f))),
        ("I can do it! Yes, I can!", Page(Place.Park, new Confetti(), Friend("panda", 0, Pose.Cheer, 1.3f), Friend("mei", -560, Pose.Cheer), Friend("jun", 560, Pose.Cheer), Big("💪", -290, 330, 190), Big("💪", 290, 330, 190))));

    public Node V8()
    {
        (string Line, Sprite Picture, bool Can, string Why)[] questions =
        [
            ("Can a fish swim? Yes, it can!", "🐟", true, ""),
            ("Can a horse run?", "🐎", true, "Look again! A horse can run fast."), ("Can a fish fly?", "🐟", false, "No, it can't. A fish can swim."),
            ("Can a frog jump?", "🐸", true, "Look again! A frog can jump far."), ("Can a snake clap?", "🐍", false, "No, it can't. It has no hands!"),
            ("Can a monkey climb?", "🐒", true, "Look again! A monkey can climb up a tree."), ("Can a cow ride a bike?", "🐄", false, "No, it can't. What a funny cow!"),
            ("Can a rabbit jump?", "🐇", true, "Look again! A rabbit can jump."), ("Can a snail run fast?", "🐌", false, "No, it can't. A snail is slow."),
            ("Is an elephant strong?", "🐘", true, "Look again! An elephant can carry a tree."), ("Can a bird kick a car?", "🐦", false, "No, it can't. A bird is too small."),
        ];
        var part = new C3_L05_V8 { isTutorial = true, rightClip = Spoken("You are right!"), problems = [.. questions.Select(q => Ask(q.Line, q.Can ? "Yes" : "No", q.Why == "" ? null : q.Why))] };
        return WithCounter(Scene(part,
            new Backdrop(Place.Hills),
            Host(),
            Pill("light", 195, 145, 640, 560, Color.White.Fade(.75f)),
            Group("pictures", 195, 145, 560, 560, questions.Select((q, i) => { var picture = Big(q.Picture, 0, 0, 460); return i == 0 ? picture : Later(picture); })),
            AnswerButton("Yes", -60, -245, 420, 150, Color.Green, "👍").Calls(part.ButtonClick),
            AnswerButton("No", 450, -245, 420, 150, Color.Orange, "👎").Calls(part.ButtonClick)), part);
    }
}
