using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Cats or dogs? Two teams argue until the clock has gone round. Then Mouse opens a box, and there is Hugo.</summary>
public sealed class C12_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I see it differently", "💬");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Kitchen,
        Place.Party,
        Place.SchoolYard,
        Place.Classroom,
        Place.Snow,
        Place.Theatre,
        Place.Park,
        Place.Theatre,
    ];

    public override string[] Hosts => ["owl", "fox", "mei", "rabbit", "mouse", "pip", "jun", "bear", "mouse"];

    public override Word[] Words =>
    [
        new("agree", Agree),
        new("disagree", Disagree),
        new("argue", Argue),
        new("prefer", Prefer),
        new("fair", Fair),
        new("against", Against),
        new("change your mind", Change),
    ];

    public override Phrase[] Phrases => ["I think that cats are better than dogs.", "I don't agree, because dogs can help people.", "You're right about that."];

    public override Phrase[] Tale => ["Cats or dogs?", "The class argues for an hour and changes its mind twice.", "Then a hamster wins."];

    const string Hugo = "🐹";

    const string Agree = "two thumbs up",
    Disagree = "rabbit disagrees",
    Argue = "nose to nose",
    Prefer = "mouse takes the small cup",
    Small = "mouse takes the small piece",
    Fair = "two equal halves",
    Against = "bear says stop",
        Change = "panda changes his mind", Full = "hamster with full cheeks";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Agree, () =>
        [
            Friend("pip", -150, Pose.Cheer, .9f, -270).Feels(Feeling.Happy),
            Friend("mei", 150, Pose.Cheer, .85f, -270).Feels(Feeling.Happy),
            Pic("👍", -110, 235, 130),
            Pic("👍", 110, 235, 130),
        ]);
        Sprite.Paint(Disagree, () => [Friend("rabbit", -60, Pose.Stand, 1.05f, -290).Feels(Feeling.Friendly), Pic("👎", 180, 30, 230)]);
        Sprite.Paint(Argue, () =>
        [
            Friend("fox", -135, Pose.Shout, .82f, -280).Feels(Feeling.Angry).FacingRight(),
            Friend("rabbit", 135, Pose.Shout, .84f, -280).Feels(Feeling.Angry),
            Pic("💢", 0, 215, 160),
        ]);
        Sprite.Paint(Prefer, () =>
        [
            Friend("mouse", -130, Pose.Hold, 1.15f, -280, holds: "🥤").Feels(Feeling.Happy),
            Pic("🥤", 170, -60, 400),
        ]);
        Sprite.Paint(Small, () =>
        [
            Friend("mouse", -140, Pose.Hold, 1.15f, -280, holds: "🍰").Feels(Feeling.Happy),
            Pic("🍰", 150, -100, 340),
        ]);
        Sprite.Paint(Fair, () =>
        [
            Oval(0, -150, 590, 140, Color.White, "#DCE5F0"),
            Pic("🍰", -140, 0, 270),
            Pic("🍰", 140, 0, 270),
            Text("=", 190, 0, 200, 200, color: Color.Green, weight: 800),
        ]);
        Sprite.Paint(Against, () => [Friend("bear", -70, Pose.Stand, 1, -290).Feels(Feeling.Angry), Pic("✋", 170, 20, 300)]);
        Sprite.Paint(Change, () =>
        [
            Friend("panda", 0, Pose.Think, .72f, -290),
            Pic("🐶", -210, 190, 170),
            Pic("🐱", 210, 190, 170),
            Pic("➡️", 0, 210, 150),
        ]);
        Sprite.Paint(Full, () => [Oval(-190, -60, 260, 260, "#F2B56B"), Oval(190, -60, 260, 260, "#F2B56B"), Pic(Hugo, 0, 0, 480)]);
    }

    // A line on the floor, and a sign at each side.
    static Node Room(params IEnumerable<IPiece?> with) => Page(Place.Classroom,
    [
        Flat("line", 0, -400, 26, 300, Color.White, 8),
        Pic("🐱", -800, 330, 170),
        Pic("🐶", 800, 330, 170),
        .. with,
    ]);

    public Node V1() => Story(
        ([("owl", "We may have one class pet. Cats here, dogs there!")],
            Room(Friend("owl", 0, Pose.Draw, 1.35f), Friend("fox", 520, Pose.Listen, 1), Friend("rabbit", -520, Pose.Listen, 1))),
        ([("rabbit happy", "I think that cats are better than dogs. They're quiet.")],
            Room(
                Friend("rabbit", 100, Pose.Jump, 1.3f).Moves(-420, Ground, .2f, .8f),
                Friend("owl", 260, Pose.Listen, 1),
                Friend("fox", 640, Pose.Think, 1))),
        ([("fox", "I don't agree, because dogs can help people.")],
            Room(
                Friend("fox", 60, Pose.Jump, 1.3f).Moves(420, Ground, .2f, .8f),
                Pic("🦮", 760, -210, 280),
                Friend("rabbit", -460, Pose.Hold, 1.1f, holds: "🐈"))),
        ([("mei friendly", "You're right about that.")],
            Room(
                Friend("mei", -420, Pose.Wave, 1.25f).Walks(180, .3f),
                Friend("fox", 520, Pose.Clap, 1.15f),
                Pic("🦮", 800, -210, 260),
                Friend("rabbit", -720, Pose.Head, 1).Feels(Feeling.Surprised))),
        ([("jun angry", "But a dog ate my homework!")],
            Room(
                Friend("jun", 260, Pose.Hold, 1.25f, holds: "📄"),
                Friend("mouse", 560, Pose.Run, 1.2f).Walks(-660, .6f),
                Friend("mei", 660, Pose.Run, 1.05f).Walks(-320, .6f),
                Pic("🐕", 800, -240, 230))),
        ([("panda tired", "I've changed my mind four times. My feet hurt.")],
            Room(
                Friend("panda", 0, Pose.SitOnTheGround, 1.35f),
                Pic("➡️", 330, 200, 170),
                Pic("⬅️", -330, 200, 170),
                Friend("rabbit", -660, Pose.Point, 1),
                Friend("fox", 660, Pose.Point, 1))),
        ([("bear angry", "I'm against cats. They sit on my newspaper!")],
            Room(Friend("bear", 300, Pose.Pull, 1.25f).AtIt(), Pic("📰", -120, -230, 420), Pic("sleeping-cat", -140, -130, 330))),
        ([("rabbit shouts", "Cats!"), ("fox shouts", "Dogs!")],
            Room(
                Friend("rabbit", -170, Pose.Shout, 1.35f).Feels(Feeling.Angry).FacingRight(),
                Friend("fox", 170, Pose.Shout, 1.3f).Feels(Feeling.Angry),
                Clock(3, 0, 0, 380, 290))),
        ([("mouse shy", "May I say something?")],
            Room(
                Friend("mouse", 0, Pose.Hold, 1.4f, holds: "📦"),
                Friend("rabbit", -480, Pose.Shout, 1.15f),
                Friend("fox", 500, Pose.Shout, 1.1f),
                Pic("💢", -300, 270, 140),
                Pic("💢", 320, 270, 140))),
        ([("mouse happy", "This is Hugo. He needs a home.")],
            Room(Pic("open-box", 160, -190, 480), Pic(Full, 160, 50, 400).Comes(.4f), Friend("mouse", -380, Pose.Point, 1.5f).FacingRight())),
        ([("mei surprised", "Ooooh!")],
            Room(
                Pic(Full, 0, -150, 380),
                Friend("mei", -320, Pose.Kneel, 1.05f).FacingRight(),
                Friend("rabbit", -620, Pose.Clap, 1),
                Friend("fox", 330, Pose.Kneel, 1.05f),
                Friend("bear", 660, Pose.Clap, .95f))),
        ([("owl laughs", "Have you all changed your minds? Hamster, then!")],
            Page(Place.Classroom,
                Friend("owl", -420, Pose.Point, 1.3f).FacingRight(),
                Pic(Full, 260, -130, 520),
                Text("HUGO", 170, 220, 220, 800, color: Color.White, weight: 800),
                Flat("chalk", 270, -215, 170, 30, Color.White, 12).Turned(-8))));

    public Node V2() => Dialogue(
        ("fox happy drink 🧃", "I think that juice is better than tea.", "owl tea"),
        ("owl friendly", "I disagree. Tea is warm, and it never stains my feathers.", "fox 🧃, tea at 0 -190 size .8"),
        ("fox laughs points", "You're right about … oh. Look down!", "🟤 at 590 -130 size .3, owl surprised stand"),
        ("owl shy", "Well, perhaps I've changed my mind.", "fox laughs"),
        ("fox surprised drinks tea", "Wait! With honey I prefer tea!", "tea goes, 🍯 at 0 -190 size .8"),
        ("owl happy drinks 🧃", "Have you changed your mind, too? Let's swap!", "fox happy"),
        ("fox happy cheers", "That's fair!", "owl happy cheers, 🟤 goes, 🎉 at 0 200"));

    public Node V3() => TellAndAsk(
    [
        Taught("fair", "Two friends, one cake: you cut, and I choose. That's fair!", "Which picture is good for both of them?"),
        Taught("against", "Bear is against sharing, but his cake is against Bear.", "Who says \"stop\" with his whole arm?"),
        new("prefer", Small, "Mouse prefers the small piece, because she wants to dance later.", "Who chooses one and leaves the other?"),
        Taught("argue", "Crumbs fly when two friends argue with their mouths full.", "Who stands nose to nose?"),
        Taught("agree", "We all agree: cake for breakfast was a good idea.", "Who thinks the same?"),
        Taught("disagree", "Pip and Zarir disagree about olives, so Zarir gets them all.", "Who says \"not for me\" and smiles?"),
    ], Telling.Photos).ToldOn(
        Page(Place.Kitchen,
            Friend("fox", -140, Pose.Hold, .75f, holds: "🍰"),
            Friend("rabbit", 260, Pose.Hold, .75f, holds: "🍰"),
            Pic("plate", 60, -300, 190)).Bare(),
        Page(Place.Kitchen,
            Friend("bear", -60, Pose.Push, .85f).Feels(Feeling.Angry).FacingRight(),
            Pic("🎂", 290, -170, 310).Turns(16, .2f, .5f).Moves(230, -130, .2f, .5f)).Bare(),
        Page(Place.Kitchen,
            Friend("mouse", -130, Pose.Hold, 1, holds: "🍰"),
            Pic("🎂", 220, -170, 360)).Bare(),
        Page(Place.Kitchen,
            Friend("fox", -90, Pose.Shout, .75f).Feels(Feeling.Angry).FacingRight(),
            Friend("rabbit", 230, Pose.Shout, .75f).Feels(Feeling.Angry),
            Pic("crumbs", 70, 30, 170).Moves(70, -60, .2f, 1)).Bare(),
        Page(Place.Kitchen,
            Friend("pip", -130, Pose.Cheer, .75f),
            Friend("mei", 250, Pose.Cheer, .75f),
            Pic("🎂", 60, -260, 210)).Bare(),
        Page(Place.Kitchen,
            Friend("pip", -130, Pose.Shoulders, .75f).Feels(Feeling.Friendly),
            Friend("zarir", 250, Pose.Eat, .75f, holds: "🫒"),
            Pic("🫒", 60, -290, 150)).Bare());

    public Node V4()
    {
        (string Word, string Line, string Said)[] asked =
        [
            ("agree", "You say yes, and I say yes.", "We agree, so the ball game can begin."),
            ("disagree", "You say red, and I say blue, with a smile.", "Friends can disagree and still share an umbrella."),
            ("argue", "Both want the swing, and nobody listens.", "When they argue, the swing is free for me."),
            ("change your mind", "Yesterday I wanted a dog. Today I want a hamster.", "You may change your mind as often as your socks."),
            ("fair", "Everybody gets the same.", "Six friends and six buns: that's fair."),
            ("against", "No! I don't want this!", "Snail is against running in the corridor."),
        ];
        return ReadTheCard([.. asked.Select(a => new Word(a.Word, PictureOf(a.Word), a.Said, a.Line))])
            .Asks(asked.Select(a => (a.Line, a.Word)))
            .Replies([.. asked.Select(a => a.Said)]);
    }

    public Node V5()
    {
        (string Word, string Line)[] asked =
        [
            ("argue", "Fox wants it red, and Rabbit wants it green. They get louder."),
            ("agree", "\"A swing is a good idea!\" \"Yes, it is!\""),
            ("fair", "One hour for every friend to feed him: nobody gets more."),
            ("prefer", "Hugo can have the wheel or the slide. He runs to the wheel."),
            ("against", "Panda holds up his paw: \"No soup for hamsters!\""),
            ("change your mind", "First Bear painted it blue, and now he wants yellow."),
        ];
        return NameThem([.. asked.Select(a => new Word(a.Word, PictureOf(a.Word), "", ""))]).Asks(asked.Select(a => (a.Line, $"{a.Word},{a.Word}")));
    }

    public Node V6() => Dialogue(
        ("pip happy hold 👒", "I think that Hugo needs a hat in winter.", $"{Hugo} at 0 -210 size .8"),
        ("jun friendly kneel", "I don't agree, because he has fur.", $"pip 👒"),
        ("pip think", "You're right about that. But he looks so clever in it!", "👒 at 0 -20 size .55, jun surprised"),
        ("jun laughs", "May I change my mind? He needs two!", "🎩 at 0 90 size .5, pip happy"),
        ("jun surprised", "\"Mmpf\"? Where are your hats, Hugo?", $"👒 goes, 🎩 goes, {Hugo} becomes {Full}, pip surprised"),
        ("pip content shoulders", "I think that he prefers them inside. Let's not argue.", "jun laughs"));

    static Node Choirs(bool left, bool right, Pose pose, params IEnumerable<IPiece?> with) => Page(Place.Theatre,
    [
        Friend("rabbit", -760, left ? pose : Pose.Listen, .84f),
        Friend("mei", -520, left ? pose : Pose.Listen, .84f),
        Friend("panda", -270, left ? pose : Pose.Listen, .78f),
        Friend("bear", 270, right ? pose : Pose.Listen, .78f),
        Friend("jun", 520, right ? pose : Pose.Listen, .84f),
        Friend("fox", 760, right ? pose : Pose.Listen, .84f),
        .. with,
    ]);

    public Node V7() => Song("mei",
        ("I think that cats are better by far!", Choirs(true, false, Pose.Sing, Pic("🐱", -500, 310, 300))),
        ("I think that dogs are, yes, they are!", Choirs(false, true, Pose.Sing, Pic("🐶", 500, 310, 300))),
        ("We don't agree, we don't agree,", Choirs(true, false, Pose.Dance, Pic("👎", -500, 320, 220).Turns(14, .2f, .5f).Turns(-14, .8f, .5f))),
        ("But come and have a cup of tea!", Choirs(false, true, Pose.Dance, Pic("tea", 0, 140, 330))),
        ("You are right about the fur!", Choirs(true, false, Pose.Sing, Pic("🐶", -500, 310, 260), Pic("💗", -260, 340, 130))),
        ("You are right about the purr!", Choirs(false, true, Pose.Sing, Pic("🐱", 500, 310, 260), Pic("💗", 260, 340, 130))),
        ("We disagree, we disagree,", Choirs(true, true, Pose.Dance, Pic("🐱", -200, 260, 220), Pic("🐶", 200, 260, 220))),
        ("But you're still the friend for me!", Choirs(true, true, Pose.Bow, Pic(Full, 0, 150, 380).Comes(.3f), Pic("❤️", 0, 390, 150))));

    public Node V8()
    {
        (string Name, Sprite Picture, string Side, string Line, string Right, string Wrong)[] reasons =
        [
            ("guide dog", "🦮", "dogs",
                "They can lead people who can't see.", "That's why I don't agree with Rabbit: dogs can help people!",
                "Think of a yellow harness."),
            ("bath", "🛁", "cats", "They wash themselves all day.", "They never need a bath.", "Who hates having a bath?"),
            ("bowl", "🥣", "both", "Somebody has to feed them every day.", "Everybody who eats agrees.", "Is that true for only one of them?"),
            ("ball", "⚽", "dogs",
                "They bring the ball back again, and again, and again.", "Until your arm falls off.",
                "The other one only looks at the ball."),
            ("barn", "barn", "cats",
                "They catch the mice in the barn.", "Our Mouse is against that reason.", "Mouse knows the answer, and she's hiding."),
            ("front door", "🏠", "both",
                "They're happy when you come home.", "One jumps, and one pretends to sleep.", "Look closely: both of them are waiting."),
        ];
        (string Name, Sprite[] Who)[] sides = [("cats", ["🐱"]), ("both", ["🐱", "🐶"]), ("dogs", ["🐶"])];
        var part = new C12_L14_V8
        {
            dragItems = [.. reasons.Select(r => new Card
            {
                _identifier = r.Name,
                _sprite = r.Picture,
                _rightdescription = r.Right,
                _rightaudio = Spoken(r.Right),
            })],
            dragItemList = [.. reasons.Select(r => DragCard(r.Name, 210, 210, r.Picture))],
            slotItems = [.. sides.Select(s => new Card { _identifier = s.Name })],
            slotItemList = [.. sides.Zip(SideBySide(3, 500), (side, x) => Group(side.Name, x, side.Name == "both" ? 150 : 110, 460, 420,
            [
                new Shape { Color = Color.Clear },
                Stroke("M -215 95 L 0 -215 L 215 95", 10, "#B98552"),
                Oval(0, -110, 460, 130, "#FFD56A", "#D99A2B"),
                .. side.Who.Zip(SideBySide(side.Who.Length, 170), (who, at) => Pic(who, at, 165, 170)),
                .. reasons.Select(r => Later(r.Name, Group("", 0, -40, 220, 220, Pic(r.Picture, 0, 0, 210), Later("wrong", Pic("❌", 0, 0, 180))))),
            ]))],
            problems = [.. reasons.Select(r => Ask(r.Line, $"{r.Name},{r.Side}", r.Wrong))],
        };
        return On(Place.Park, Scene(part,
        [
            Flat("beam", 0, 345, 1240, 30, "#8A5A3C", 15),
            .. part.slotItemList,
            .. part.dragItemList.Zip(new[] { 3, 0, 5, 2, 4, 1 }, (card, at) => Home(card, -600 + at * 240, -235)),
            Group("list", 0, 0, 0, 0, SideBySide(6, 70).Select(x => Later(Pic("⭐", x, 430, 60)))),
        ]));
    }

    public Node V9() => ClosingCards(Staging.Theatre, Grows.Cake, Words.Pictured(),
        ("Two thumbs go up at the same time.", "agree"),
        ("\"I see it differently,\" she says with a smile.", "disagree"),
        ("They're as loud as two trumpets.", "argue"),
        ("There are two cups. Why does Mouse take the small one?", "prefer"),
        ("You cut it, and I choose.", "fair"),
        ("Bear holds up his paw. He doesn't want homework on the moon.", "against"),
        ("Yesterday it was cats, and today it's hamsters!", "change your mind"),
        ("\"I don't agree, because dogs can help people,\" says Fox to Rabbit.", "disagree"),
        ("Everybody gets one turn, even Snail.", "fair"),
        ("\"You're right about that,\" says Fox.", "agree"))
        .Ends("mouse", "He says, \"I think that cake is better than chalk.\"");
}
