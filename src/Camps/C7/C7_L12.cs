using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip doesn't know her birthday. Owl's book does: it's tomorrow, and the friends have one night.</summary>
public sealed partial class C7_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The third of May", "🎂");

    public override Place[] Places =>
    [
        Place.Playground,
        Place.Park,
        Place.Theatre,
        Place.Party,
        Place.Meadow,
        Place.Kitchen,
        Place.Hills,
        Place.Garden,
    ];

    public override string[] Hosts => ["owl", "rabbit", "mei", "bear", "mei", "mouse", "panda", "pip"];

    public override Word[] Words =>
    [
        new("date", Date, "A day, a month, and a little number.", "\"The tenth of July\": what is that?"),
        new("first", First, "Nobody is in front of you.", "A, B, C, D … Which letter is A?"),
        new("second", Second, "One step behind the winner.", "Monday, Tuesday, Wednesday … Which day is Tuesday?"),
        new("third", Third, "Still on the steps, hooray!", "Red, orange, yellow: which one is yellow?"),
        new("invitation", Invitation, "Please come, and bring your dancing shoes.", "Come to my party! What do I send you?"),
    ];

    public override Phrase[] Phrases => ["When is your birthday?", ("It's on the third of May.", "📅")];

    public override Phrase[] Tale => ["Pip doesn't know her birthday.", "Owl looks into her big book and reads: \"The third of May: one little egg goes crack.\""];

    const string Date = "calendar May 3", First = "🥇", Second = "🥈", Third = "🥉", Invitation = "card with a cake", InJune = "card-for-the-first-of-June";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Invitation, 512, () => Group("", 0, 0, 560, 560,
            Pic("✉️", 0, 90, 520),
            Flat("card", 0, -80, 420, 330, "#3D9BFF", 30),
            Pic("🎂", 0, -80, 250)));
        foreach (var medal in new[] { First, Second, Third })
            Sprite.Paint(Snail(medal), 512, () => Group("", 0, 0, 560, 560, Racer(medal, 0, -20, 500, true)));
        Sprite.Paint(InJune, 512, () => Group("", 0, 0, 560, 560,
            Pic("✉️", 0, 130, 470),
            Flat("card", 0, -70, 540, 400, "#3D9BFF", 40), Flat("middle", 0, -70, 480, 340, "#FFFDF4", 26),
            Text("June 1", 122, 0, -140, 460, color: Color.Red, weight: 800), Pic("🎂", 0, 20, 160)));
    }

    // Who has won it in the race.
    static string Snail(string medal) => $"snail with {medal}";

    // What Owl has written down, as large as a friend.
    static Node Book(Sprite picture, string text) => BookPage(text, picture, 90, 90, 1080);

    static Node Desk() => Table(90, -500, 1180, 290);

    // A page of the calendar with legs.
    static Node Month(string name, string day, float x, float y, float size = 230) => Group(name, x, y, size, size,
        Flat("leg", -size * .2f, -size * .62f, 18, size * .3f, Color.Ink, 9),
        Flat("leg", size * .2f, -size * .62f, 18, size * .3f, Color.Ink, 9),
        CalendarPage(name, day, 0, 0, size));

    /// <summary>Hangs on a nail.</summary>
    static Node OnANail(string month, string day, float x, float y, float size) => AsOne(
        Stroke($"M {-size * .25f} 0 L 0 {-size * .26f} L {size * .25f} 0", 8, "#8A6A45").At(x, y + size * .6f),
        CalendarPage(month, day, x, y, size), Oval(x, y + size * .86f, 26, 26, "#C9D1DE", "#7D879B"));

    /// <summary>A nail in a post.</summary>
    static Node OnAPost(string month, string day, float x, float size) =>
        AsOne(Box(x, -60, 56, 660, 20, "#B9763B", "#8A5230"), OnANail(month, day, x, 30, size));

    public Node V1() => Story(
        ([("bear", "Here's an invitation! My birthday is on the first of June.")],
            Page(Place.Playground,
                Friend("bear", -480, Pose.Hold, 1.2f, holds: InJune),
                Friend("fox", 120, Pose.Clap, 1.05f),
                Friend("mouse", 460, Pose.Jump, 1.4f),
                Friend("pip", 760, Pose.Clap, 1.1f))),
        ([("fox", "Mine is on the second of October!"), ("snail", "And mine is on the third of January.")],
            Page(Place.Playground,
                Friend("fox", -480, Pose.Hold, 1.35f, holds: "calendar October 2"),
                OnAPost("January", "3", 160, 340),
                Friend("snail", 600, size: 1.5f))),
        ([("mouse", "When is your birthday, Pip?"), ("pip", "I don't know.")],
            Page(Place.Playground,
                Friend("mouse", -480, Pose.Point, 1.6f),
                Pic("swing", 330, -20, 700),
                Friend("pip", 330, Pose.Sit, .9f, -260).Feels(Feeling.Sad))),
        ([("panda", "Take mine! I have a new one every year.")],
            Page(Place.Playground,
                Together("panda", Pose.Hug, "pip", 0, 1.25f),
                Pic("💧", -100, 70, 60).Moves(-110, -60, 1, 1.6f),
                Friend("mouse", 640, Pose.Clap, 1.4f))),
        ([("owl", "Come in! I write everything down.")],
            Page(Place.LivingRoom,
                Group("doorway", 330, 30, 760, 880, new Mask(), Group("garden", 0, 60, 1700, 960, new Backdrop(Place.Garden))),
                Box(330, 30, 800, 920, 30, Color.Clear).Edged(44, "#B9713F"),
                Friend("pip", 160, Pose.Stand, 1, -370).Feels(Feeling.Surprised).Looks(-8, 3),
                Friend("panda", 500, Pose.Wave, 1, -370),
                Friend("owl", -480, Pose.Beckon, 1.3f, -430)).Bare()),
        ([("owl", "The first of May. Rain, rain, rain.")],
            // It rains out of the book, too.
            Page(Place.Library, Near("stool", -680, -310, 340), Friend("owl", -680, Pose.Sit, 1.1f, -330), Desk(), Book("🌧️", "1 May"),
                Friend("pip", 780, Pose.Head, 1.1f).Feels(Feeling.Surprised), Pic("🌧️", -100, 70, 330).Floating().Moves(770, 350, .5f, 1))),
        ([("owl", "The second of May. Bear falls into the soup."), ("bear", "That's true.")],
            // That has to be seen.
            Page(Place.Kitchen,
                Oval(60, 60, 960, 250, "#6CC4FF", "#2F7FD0"), Oval(60, 60, 880, 200, "#FFB04A", "#F08A2C"),
                Friend("bear", 60, Pose.Cheer, 1.35f, -390).Meant().Feels(Feeling.Surprised),
                Cut("M -440 0 Q -330 -22 -220 0 T 0 0 T 220 0 T 440 0 A 440 140 0 0 1 -440 0 Z", 0, "#FFB04A", "#F08A2C").At(60, 60),
                Cut("M -480 0 A 480 125 0 0 0 480 0 C 470 300 290 470 0 470 C -290 470 -470 300 -480 0 Z", 10, "#4FB0F5", "#2467B8").At(60, 60),
                Pic("💦", -420, 190, 330).Floating(), Pic("💦", 540, 190, 330).Floating(),
                Pic("🥕", -330, 370, 230).Floating().Turns(200, .1f, 1.4f), Pic("🥦", 620, -30, 210).Floating().Turns(-160, .1f, 1.4f),
                OnANail("May", "2", -740, 60, 290))),
        ([("owl", "The third of May … One little egg goes crack.")],
            Page(Place.Library,
                Near("stool", -680, -310, 340), Friend("owl", -680, Pose.Sit, 1.1f, -330), Desk(),
                Book("🐣", "3 May"),
                Friend("pip", 790, Pose.Mouth, 1.1f).Feels(Feeling.Surprised))),
        ([("pip", "That's me! I'm the little egg!"), ("owl", "Your birthday is on the third of May.")],
            View(new(Place.Library), 1.3f, 0, 40,
                Friend("owl", -480, Pose.Clap, 1.5f, -430),
                Friend("pip", 330, Pose.Jump, 1.6f, -430),
                new Confetti())),
        ([("jun", "What's the date today?")],
            Page(Place.Library,
                OnANail("May", "2", 0, -20, 580),
                Friend("jun", -600, Pose.PointUp, 1.25f).FacingRight(),
                Friend("fox", 600, Pose.Head, 1.25f).Feels(Feeling.Surprised).Looks(-8, 0, at: 1.2f))),
        ([("fox", "We have one night! Paint! Paper! Eggs!")],
            Page(new Backdrop(Place.Garden, Mood.Night),
                // One egg, larger than a bear: some paint it, some glue it.
                Pic("🏠", 800, -90, 360), Pic("💤", 830, 190, 130),
                AsOne([
                    Oval(80, -60, 620, 740, "#FFFDF4", "#F4DDB0"),
                    .. new[] { (-90, 120, "#FF8FB8"), (110, 190, "#58BFFF"), (-40, -70, "#FFC93C"), (-150, -170, "#7FC79A") }.Select(dot => Oval(80 + dot.Item1, dot.Item2, 110, 110, dot.Item3, ((Color)dot.Item3).Darker(.06f))),
                    Box(250, -70, 170, 120, 10, "#CFE6FF", "#A9CCF2").Turned(12), Box(190, -250, 190, 120, 10, "#FFE2A8", "#F2C46E").Turned(-8),
                ]).Shining(),
                Friend("fox", -700, Pose.Shout, 1.05f).FacingRight().Shining(),
                Friend("panda", -330, Pose.Hold, 1.1f, holds: "🖌️").FacingRight().Shining(),
                Friend("mouse", 90, Pose.Hold, .62f, 290, "🖌️").Floating().Meant().Shining(),
                Friend("bear", 560, Pose.Hold, 1.05f, holds: "📄").Shining(),
                AsOne([.. new[] { (-640, "#FF8FB8"), (-480, "#58BFFF"), (-560, "#FFE07A") }
                    .Select(egg => Oval(egg.Item1, -205, 96, 128, egg.Item2, ((Color)egg.Item2).Darker(.08f))), Pic("🧺", -560, -290, 260)]).Shining())),
        ([("bear", "Happy birthday, Pip!")],
            Page(Place.Garden,
                new Confetti(),
                Friend("fox", 60, Pose.Cheer, 1, -150).InAHole(),
                Friend("panda", 320, Pose.Cheer, 1, -120).InAHole(),
                Friend("bear", 580, Pose.Cheer, 1, -150).InAHole(),
                Shell(320, 900),
                AsOne(new[] { (-90, -60, "#FF8FB8"), (90, -150, "#58BFFF"), (330, -110, "#FFC93C"), (520, -170, "#FF8FB8"), (650, -60, "#7FC79A"), (250, -240, "#7FC79A") }.Select(dot => Oval(dot.Item1, dot.Item2, 86, 86, dot.Item3, ((Color)dot.Item3).Darker(.06f)))),
                Pic("🎂", -130, -220, 300),
                Friend("pip", -520, Pose.Jump, 1.3f).Feels(Feeling.Surprised))));

    // The lower half of a giant egg.
    static Node Shell(float x, float width) => Group("shell", x, Ground + 130, width, 400, new Form(
        "M 0 18 L 28 0 L 55 20 L 85 0 L 112 20 L 140 0 L 170 20 L 198 0 L 225 18 C 222 75 172 100 112 100 C 52 100 2 75 0 18 Z", "#FFFDF6")
    {
        Bottom = "#F0DFC4",
        Edge = 3,
    });

    public Node V2() => PhotoWall("owl", Place.Park,
    [
        new("first", Snail(First), "Grandma Snail is first. She never stops, that's her trick.", "She has the gold medal. Which place is that?"),
        new("second", Snail(Second), "Little Snail is second. There is so much salad on the way!", "There's only one in front of him. Which place is that?"),
        new("third", Snail(Third), "Our Snail is third, and she waves.", "After the second comes the …"),
        Taught("date", "The date of the next race is the ninth of June.", "A day and a month: what do I want to know?"),
    ],
        (Racing(First),
            // She has taken it along.
            "She's first, and she's still running. Stop, Grandma!", View(new(Place.Street), 1.3f, 0, 40,
                AsOne(Finish(-130, behind: true), Racer(First, 20, -40, 620, true), Finish(-130, behind: false)).At(-900, -80).Moves(-130, -80, .1f, 1.4f),
                Friend("panda", 680, Pose.Refuse, 1.25f, -400, wears: "peaked-cap").Feels(Feeling.Surprised))),
        (Racing(Second),
            "He's second in the race, but first at lunch!", View(new(Place.Garden), 1.4f, 0, 60,
                Racer(Second, -360, -120, 640, true), Pic("🥬", 420, -60, 800).Floating().Grows(.55f, .5f, 1.6f))),
        (Racing(Third),
            "She's third, and she gets the biggest cake!", Page(Place.Party, new Confetti(), Racer(Third, -420, -100, 600, true), Pic("🎂", 430, -60, 800))),
        (Page(Place.Park,
            Friend("owl", -400, Pose.Point, 1.4f).FacingRight(),
            OnAPost("June", "9", 270, 560)),
            "It's April, and Snail is leaving home. She's clever!", View(new(Place.Hills), 1.3f, 0, 40,
                OnAPost("April", "1", 330, 520),
                AsOne(Pic("🧳", -95, 300, 240).Floating(), Racer(Third, 0, 0, 540)).At(-620, -100).Moves(-330, -100, .2f, 2))));

    // Grandma has her glasses, the little one salad for the way, and ours has a bow.
    static Node Racer(string place, float x, float y, float size, bool hasWon = false)
    {
        var (look, wears, aside, up, large) = place switch
        {
            First => (Dyed("🐌", "#B79BE0"), "👓", .24f, .325f, .44f),
            Second => (Dyed("🐌", "#8FCF6B"), "🥬", -.15f, .42f, .34f),
            _ => ("🐌", "🎀", -.08f, .4f, .32f),
        };
        return AsOne(
            Pic(look, 0, 0, size).Floating().Mirrored(),
            hasWon ? Pic(place, .2f * size, -.28f * size, .38f * size).Floating() : null,
            Pic(wears, aside * size, up * size, large * size).Floating()).At(x, y);
    }

    // Whoever comes in passes between its posts.
    static Node Finish(float x, bool behind) => behind
        ? AsOne(Scenic.Plank(x, 120, 40, 720, "#FF6B80"))
        : AsOne(Scenic.Plank(x + 420, 60, 52, 840, "#FF6B80"), Box(x + 210, 440, 500, 130, 24, Color.White, "#E9EEF7").Edged(12, "#FF6B80"),
            Text("FINISH", 92, x + 210, 440, 470, 110, Color.Red, weight: 800));

    // Whoever is meant is on the nearest lane and has the medal. The others are in front of her or behind, on theirs.
    static Node Racing(string place) => View(new(place switch { First => Place.Park, Second => Place.Garden, _ => Place.Hills }), 1.5f, 0, 90,
    [
        .. place switch
        {
            First => [.. new[] { "panda", "fox", "rabbit", "pip", "bear" }.Select((who, i) => Friend(who, -760 + i * 380, i % 2 == 0 ? Pose.Cheer : Pose.Clap, .85f, 0)),
                .. SideBySide(12, 170).Select((x, i) => Box(x, 55, 171, 120, 0, i % 2 == 0 ? "#58BFFF" : "#F4F7FB"))],
            Second => [.. SideBySide(6, 340).Select((x, i) => Pic("🥬", x, 190 + i % 2 * 50, 400).Floating()), Flat("earth", 0, 50, 2000, 130, "#9A6B48")],
            _ => new[] { Friend("mouse", -40, Pose.Wave, 1.1f, 0), Friend("pip", 330, Pose.Wave, 1, 0), Near("white fence", -490, 70, 1000), Near("white fence", 490, 70, 1000) },
        },
        Box(0, -280, 2000, 570, 0, "#F2C48D", "#DDA468"), Box(0, -90, 2000, 9, 0, "#FFF6E0"), Box(0, -220, 2000, 13, 0, "#FFF6E0"),
        .. place switch
        {
            First => new[] { Finish(130, behind: true), Racer(Third, -560, 40, 270), Racer(Second, -240, -30, 320), Racer(First, 230, -150, 590, true), Finish(130, behind: false) },
            Second => [Racer(First, 490, 40, 280), Racer(Third, -480, -30, 320), Racer(Second, -20, -140, 610, true), Pic("🥬", 470, -320, 230)],
            _ => [Racer(First, 520, 40, 280), Racer(Second, 200, -30, 320), Racer(Third, -270, -140, 610, true)],
        },
    ]);

    // Snail is invited, and she has to be quick.
    public Node V3()
    {
        static Node Snail(float x, Pose pose = Pose.Run, float size = 1.2f) => AsOne(Friend("snail", x, pose, size).FacingRight());
        return MissingWords.Ask(new NamedHere(), Place.Theatre,
            new("\"Please come to my party!\" Pip has sent Snail an …", "invitation", "date, third", "Snail is so happy! But when is it?", new(Place.Garden), done =>
            [
                Snail(-520, done ? Pose.Laugh : Pose.Stand, 1.5f),
                Pic(Invitation, 130, done ? -10 : -70, done ? 720 : 600),
                done ? AsOne(Pic("🎈", -230, 230, 230).Floating().Comes(.1f), Pic("🎈", 480, 250, 230).Floating().Comes(.3f)) : null,
            ]),
            new("A day and a month: the third of May. Snail reads the …", "date", "invitation, second", "It's tomorrow! Run, Snail, run!", new(Place.Garden, Mood.Evening), done => done
                ? [Pic("💨", -620, -130, 330).Floating(), Snail(-160, Pose.Run, 1.5f).Moves(130, 0, .1f, 1.6f)]
                : [Snail(-520, Pose.Stand, 1.5f), OnAPost("May", "3", 130, 480)]),
            new("Rabbit and Fox are in front of Snail. She is …", "third", "first, invitation", "Rabbit is tired. Sleep well, Rabbit!", new(Place.Hills), done => done
                ? [Friend("rabbit", -600, Pose.Sleep, .9f), Pic("💤", -560, 130, 230).Floating(), Snail(-130, size: 1.1f), Friend("fox", 350, Pose.Run, .95f).FacingRight()]
                : [Snail(-560, size: 1.1f), Friend("fox", -60, Pose.Run, .95f).FacingRight(), Friend("rabbit", 370, Pose.Run, .85f).FacingRight()]),
            new("Now only Fox is in front of her. She is …", "second", "third, date", "Fox stops for an ice cream. And another one.", new(Place.Street), done => done
                ? [Friend("fox", -460, Pose.Eat, 1.1f, holds: "🍦").Feels(Feeling.Yummy), Snail(90, size: 1.3f).Moves(130, 0, .1f, 1.6f)]
                : [Snail(-500, size: 1.5f), Friend("fox", 230, Pose.Run, 1.2f).FacingRight()]),
            new("Nobody is in front of her now. Snail is …", "first", "second, third", "First at the party! And where is the cake?", new(Place.Party), done => done
                ? [Friend("pip", -580, Pose.Laugh, 1.3f), Friend("snail", 20, Pose.Laugh, 2).Feels(Feeling.Yummy), Pic("crumbs", 420, -270, 330)]
                : [Snail(-460, size: 1.5f), Pic("🎂", 180, -60, 680)]));
    }

    public Node V5() => Song("mei", "balloons",
        ("When is your birthday? Tell me the day!",
            Page(Place.Meadow,
                Friend("mei", -420, Pose.Point, 1.2f).FacingRight(),
                Friend("fox", 60, Pose.Think),
                Friend("panda", 400, Pose.Think),
                Friend("mouse", 720, Pose.Think, 1.4f))),
        ("It's on the first of April. It's on the third of May!",
            Page(Place.Meadow,
                Month("April", "1", -680, 60, 380),
                Friend("jun", -260, Pose.Jump, 1.1f),
                Friend("pip", 240, Pose.Jump, 1.25f),
                Month("May", "3", 680, 60, 380))),
        ("It's on the second of August, I sit in the sea!",
            Page(Place.Sea,
                Month("August", "2", -560, 20, 380),
                Friend("panda", 20, Pose.Cheer, 1.2f, -430).Wears(Clothes.Bathing).Floating(),
                Pic("🛟", 560, -90, 420).Floating(), Pic("🎂", 560, 40, 300).Floating(),
                Flat("wave", 0, -370, 2000, 330, "#3D9BFFB8", 60))),
        ("It's on the tenth of winter! There's no such date, you see!",
            Page(Place.Snow,
                Friend("bear", 0, Pose.WakeUp, 1.25f),
                Pic("nightcap", 20, 320, 190),
                Friend("mei", 560, Pose.Laugh, 1.1f))),
        ("Twelve little months, and they dance in a ring,",
            Page(Place.Meadow,
            [
                Pic("🎂", 0, 60, 560).Floating(),
                // Each of them goes on to the place of the next one.
                .. months.Select((month, i) => Enumerable.Range(1, 5).Aggregate(AsOne(AsOne(
                        Box(-60, -150, 20, 70, 9, Color.Ink), Box(60, -150, 20, 70, 9, Color.Ink), Box(0, 0, 250, 250, 34, "#FFFFFF", "#E9EEF7"), Box(0, 60, 250, 130, 34, "#FF6B80", "#EE4A62"),
                        Text(month, 104, 0, 60, 244, color: Color.White, weight: 800), Pic(signs[i], 0, -62, 116).Floating()).Sized(.72f)).At(InRing(i).X, InRing(i).Y),
                    (dancer, step) => dancer.Moves(InRing(i + step).X, InRing(i + step).Y, step * .8f - .6f, .6f))),
            ])),
        ("One has your birthday, so listen and sing!",
            Page(Place.Party, Friend("mei", -480, Pose.Sing, 1.2f), Big("🎂", 60, -120, 520), Friend("pip", 600, Pose.Clap, 1.2f))));

    static Vector2 InRing(int month) => new(MathF.Sin(Around(month)) * 790, 90 + MathF.Cos(Around(month)) * 330);

    // Everywhere as far from each other.
    static float Around(int month) => month * MathF.PI / 6 - .2f * MathF.Sin(month * MathF.PI / 3);

    static readonly string[] signs = ["⛄", "🧣", "🌱", "☂️", "🌷", "🍓", "🏖️", "☀️", "🎒", "🎃", "🍂", "🎄"];

    static readonly string[] months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

    public Node V6()
    {
        static Node Kitchen(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Kitchen), zoom, x, 40, with);
        static IEnumerable<Node> TenBalloons(float x, float y, float step, float size) => Enumerable.Range(0, 10).Select(i => Pic("🎈", x + i % 5 * step, y - i / 5 * step * 1.3f, size).Floating());
        // Whatever he asks for, she has it on her head.
        static Node Loaded(float x, params IEnumerable<IPiece?> things) => AsOne(Friend("mouse", 0, Pose.Carry, 1.25f, -430).AtIt().Feels(Feeling.Worried), AsOne(things).At(0, 60)).At(x, 0);
        return TalkInPictures(
            View(new(Place.Party), 1.15f, 0, 40, Friend("zarir", -480, Pose.Eat, 1.5f, -430, "🍰").Feels(Feeling.Yummy), Pic("🎂", 60, -170, 560), Friend("mouse", 600, Pose.Laugh, 1.6f, -430)),
            ("mouse", "Zarir, is this for me?", View(new(Place.Street), 1.5f, 0, 60, Friend("mouse", -400, Pose.Hold, 1.8f, -430, Invitation), Friend("zarir", 420, Pose.Stand, 1.55f, -430).Feels(Feeling.Proud))),
            ("zarir", "Of course. My party is on the fourth of May.", View(new(Place.Street), 1.7f, 300, 60, Friend("zarir", -60, Pose.Hold, 1.6f, -460, "calendar May 4").Feels(Feeling.Proud).Meant())),
            // It's as long as her kitchen.
            ("mouse", "\"Please bring a cake, a present and ten balloons.\"", Kitchen(1.6f, -100,
                [Box(260, 90, 1560, 600, 30, "#FFFDF4", "#EFE3C8").Edged(16, "#3D9BFF"), Pic("🎂", -290, 90, 400).Floating(), Pic("🎁", 80, 90, 350).Floating(),
                    .. TenBalloons(345, 170, 122, 185), Friend("mouse", -700, Pose.Hold, 1.6f, -430, "✉️")])),
            ("zarir happy", "Yes?", Kitchen(1.8f, 100, Loaded(-430, Pic("🎂", 0, 110, 270).Floating(), Pic("🎁", 0, 300, 200).Floating()), Friend("zarir", 400, Pose.Clap, 1.65f, -460))),
            ("mouse worried", "\"And sandwiches, music and a table.\" Zarir, what are you bringing?", Kitchen(1.5f, 0,
                Loaded(-200, [.. TenBalloons(-700, 230, 70, 122), Table(0, -20, 820, 170), Pic("🎂", -260, 240, 210).Floating(), Pic("🎁", -50, 235, 190).Floating(),
                    Pic("🥪", 130, 200, 150).Floating(), Pic("🥪", 120, 290, 150).Floating(), Pic("📻", 300, 225, 170).Floating(), Pic("🎶", 430, 370, 150).Floating()]),
                Friend("zarir", 640, Pose.Stand, 1.35f, -430).Feels(Feeling.Proud))),
            ("zarir proud", "I'm bringing the birthday!", View(new(Place.Party), 1.15f, 0, 40, new Confetti(), Pic("throne", 0, -80, 860).Floating(), Friend("zarir", 0, Pose.Sit, 1.3f, -370, wears: "paper-crown"))),
            ("mouse laughs", "All right. But what's the date today?", Kitchen(1.7f, 100, Friend("mouse", -400, Pose.Laugh, 1.8f, -430), OnANail("May", "5", 380, -20, 560))),
            ("zarir surprised", "The fifth. Oh!", Kitchen(2.1f, -500, Friend("zarir", -260, Pose.Head, 1.8f, -560), OnANail("May", "5", 560, 60, 480))),
            ("mouse happy", "Wonderful! Now you're first at your next party.", View(new(Place.Party), 1.15f, 100, 40, Friend("zarir", 330, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Surprised), Pic(First, 330, -185, 250).Floating(),
                Friend("mouse", -380, Pose.Clap, 1.7f, -430))));
    }

    public Node V7() => SpellThem(
        (Taught("date", "Crack! The date is the third of May.", $"A day and a month together: {Marked("date")}."), "mo"),
        (Taught("first", "The gold medal is for this one.", $"Nobody is in front of you: {Marked("first")}."), "an"))
        .AndThere(
            // The egg hops with each letter, and then it cracks.
            (WithLetters(new(Place.Garden), Friend("panda", -660, Pose.Listen, 1.05f, BehindLetters).FacingRight(), AsOne(Box(520, 40, 50, 520, 16, "#B9763B", "#8A5230"), OnANail("May", "3", 520, 130, 330))),
                Spelled(-60, AsOne(Egg(2, 0).At(0, 350).Sized(.95f)).Bobs(0, 90, .1f).Turns(9, .1f, .2f).Turns(-9, .4f, .2f).Turns(0, .7f, .2f)),
                View(new(Place.Garden), 1.3f, 0, 40, Friend("panda", -600, Pose.Cheer, 1.15f), Pic("🐣", 0, -90, 640).Bobs(0, 60, .2f), OnAPost("May", "3", 600, 420))),
            // Behind the ribbon they wait, and she comes nearer.
            (WithLetters(new(Place.Hills), Friend("rabbit", 660, Pose.Clap, 1.05f, BehindLetters), Box(430, 60, 26, 560, 12, "#A9704A"), Pic("🏁", 350, 270, 260).Floating()),
                Spelled(-260, Racer(First, 0, 190, 400).Moves(170, 190, .1f, .8f)),
            View(new(Place.Hills), 1.5f, 100, 40, Friend("rabbit", -600, Pose.SitOnTheGround, 1.3f, -400).Feels(Feeling.Tired),
                Scenic.Box(60, -320, 640, 230, 24, "#FFD166", "#E8A93A"), Racer(First, 60, 20, 560, true).Wobbles(5, .2f), Friend("panda", 680, Pose.Clap, 1.2f, -400))));
}
