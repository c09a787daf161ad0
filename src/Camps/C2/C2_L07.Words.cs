using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Words, letters and the morning after.
public sealed partial class C2_L07
{
    // Each word is put on a picture, which goes on.
    public Node V2()
    {
        const float foot = -400;
        return MissingWords.Ask(new NamedHere(), Place.Garden,
            // This one only blows at candles.
            new($"{FindTheWord("wolf")}. Put it on the picture.", "wolf", "worm, watch", "Puff! Thank you, wolf!", new(Place.Party), found =>
            [
                Friend(Wolf, 210, found ? Pose.Cheer : Pose.Sit, 1.6f, foot),
                Table(-430, -330, 560, 200),
                Pic(found ? "blown out cake" : "🎂", -430, -40, 430),
                found ? AsOne(Pic("💨", -130, 60, 280).Mirrored().Floating(), Friend("🐖", -820, Pose.Cheer, 1, foot)) : Friend("🐖", -820, Pose.Stand, 1, foot).Feels(Feeling.Surprised),
            ]),
            new($"Now find {Marked("worm")}.", "worm", "watch, yawn", "Oh! That isn't a noodle!", new(Place.Kitchen, Mood.Evening), found =>
            [
                Friend("bear", -600, found ? Pose.Head : Pose.Hold, 1.35f, foot, found ? null : "🥢").Feels(found ? Feeling.Surprised : Feeling.Hungry).FacingRight(),
                Friend("🪱", 90, found ? Pose.Cheer : Pose.Stand, found ? 1.5f : 1.2f, -150).Floating(),
                Pic("🍜", 90, -190, 720),
            ]),
            new($"{FindTheWord("watch")}.", "watch", "yawn, zoo", "Ring, ring! Wake up, Mei!", new(Place.Bedroom) { Without = Furnishing.Bed }, found =>
            [
                found ? Friend("mei", -480, Pose.Ears, 1.3f, foot).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised) : Friend("mei", -480, Pose.SleepInBed, 1.1f, foot),
                found ? AsOne(Pic("owl's watch/awake", 200, -50, 700).Wobbles(16, .1f, .1f).Wobbles(16, .5f, .1f), Pic("🔔", 520, 240, 230).Floating().Wobbles(20, .3f)) : Pic("owl's watch/7", 250, -90, 620),
            ]),
            new($"Now find {Marked("yawn")}.", "yawn", "zoo, wolf", "Yawn! Good night, Mei.", new(Place.Bathroom, Mood.Night) { Without = Furnishing.Bath }, found =>
            [
                Near("long bath", -110, -230, 1300),
                Friend("mei", -110, Pose.Think, 1.5f, -400).Feels(found ? Feeling.Asleep : Feeling.Tired),
                found ? AsOne(Pic("rubber-duck", -110, 340, 220).Floating().Comes(.3f), Pic("💤", 240, 260, 230).Floating().Comes(.6f)) : Pic("rubber-duck", 290, -60, 240).Floating(),
                Near("long bath front", -110, -230, 1300),
            ]),
            // Who is at the zoo to look at whom?
            new($"And the last one: {Marked("zoo")}.", "zoo", "wolf, worm", "Look! The lion is looking at Mei!", new(Place.Zoo), found => found
                ? [Friend("mei", -520, Pose.Wave, 1.2f, -330), Friend("fox", -150, Pose.Shrug, 1.2f, -330), AsOne([.. SideBySide(6, 170).Select(x => Plank(x - 350, -60, 34, 780, "#8A93A8")), Plank(-350, 330, 940, 40, "#8A93A8")]),
                    Friend(Lion, 400, Pose.Hold, 1.4f, foot, "📷"), Friend("🐁", 400, Pose.Cheer, .9f, 250).Floating()]
                : [Sign("ZOO", -110, foot, "#2F7D5C", 520), Friend("🐘", -560, Pose.Wave, 1.5f, foot), Friend(Lion, 330, Pose.Sit, 1.4f, foot)]));
    }

    // Lanterns shine when they are sung, the moon is a dance floor, and each letter has a page for whoever it brings.
    public Node V4()
    {
        static Node On(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.4f, 0, 60, with);
        var song = new C3_L07_V4();
        var scene = song.Stage("owl", new(Place.Zoo, Mood.Night), "mei",
            [
                Friend("🐺", -600, Pose.Cheer, .85f, -420),
                Friend("mei", -200, Pose.Cheer, .9f, -380),
                Friend("owl", 200, Pose.Cheer, .9f, -380),
                Friend("fox", 600, Pose.Cheer, .85f, -420),
            ],
            18,
            ["Small w, small x, sing with me!", "Good night, wolf, and good night, fox!"],
            ("🐺", "w, w, wolf."), ("🦊", "x, x, fox."), ("🪀", "y, y, yo-yo."), ("🦓", "z, z, zebra."));
        foreach (var lantern in song.a_btns)
        {
            var paper = lantern.Node["default"].Get<Shape>()!;
            (paper.Color, paper.Bottom, paper.Radius) = ("#FFF3C9", "#F3C77A", 120);
            lantern.Node["sel"].Get<Shape>()!.Radius = 120;
            lantern.Node.Add(Box(0, 170, 130, 26, 8, "#B5543F"), 0);
            lantern.Node.Add(Box(0, -170, 130, 26, 8, "#B5543F"), 0);
        }
        song.ActedOut(scene.Lying(AsOne(
            Oval(0, -560, 1900, 1500, "#FFF3C4", "#F2C978"),
            Oval(-560, -330, 260, 90, "#F0D08A"), Oval(330, -360, 330, 100, "#F0D08A"), Oval(480, 30, 170, 70, "#F7DFA0"), Oval(-240, 60, 210, 80, "#F7DFA0"),
            Cord("#D9B27A", 8, new(-1000, 500), new(-600, 440), new(0, 420), new(600, 440), new(1000, 500)))),
            (On(Place.Forest, Mood.Night, Pic("🌕", 0, 110, 640), Friend(Wolf, 0, Pose.Cheer, 1.4f, -460)),
                // Now the worm sings, too.
                On(Place.Forest, Mood.Night, Pic("🌕", -200, 110, 640), Friend(Wolf, -260, Pose.Cheer, 1.3f, -460).FacingRight(), Friend("🪱", 330, Pose.Cheer, 1.2f, -450))),
            (On(Place.Street, Mood.Evening, Friend("fox", 0, Pose.Stand, 1.1f, -330).InAHole().Feels(Feeling.Laughs), Pic("front of a box", 0, -300, 640)),
                // An ox has an x, too.
                On(Place.Farm, Mood.Day, Friend("fox", 0, Pose.RideAHorse, 1, -460, "🐂"))),
            (On(Place.Playground, Mood.Day, Friend("mei", -130, Pose.PointUp, 1, -470), Pic("🪀", 290, -60, 380).Floating().Bobs(0, -140, .1f, .4f).Bobs(0, -140, 1, .4f)),
                // It has caught her.
                On(Place.Playground, Mood.Evening, Friend("owl", -60, Pose.Head, 1, -470).Feels(Feeling.Surprised), Pic("🪀", 60, -250, 330).Floating().Wobbles(16, .1f).Wobbles(16, .7f), Friend("mei", 480, Pose.Laugh, .85f, -450))),
            (On(Place.Desert, Mood.Evening, Friend("🦓", 0, Pose.Cheer, 1.4f, -460)),
                // Ducks know what stripes on a road are for.
                On(Place.Street, Mood.Day, Friend("🦓", 0, Pose.Lie, 1.7f, -480), AsOne(Enumerable.Range(0, 3).Select(i => Friend("🐥", 90 + i * 150, Pose.Walk, .5f, -250 - i * 40).Floating())))));
        // Each letter is heard with its word.
        song.alphabet = ["w, w, wolf.", "x, x, fox.", "y, y, yo-yo.", "z, z, zebra."];
        foreach (var (button, line) in song.a_btns.Zip(song.alphabet)) button.Node.Name = line;
        return scene;
    }

    // Each letter is written on something else: on a rock, on Fox's box, on a large yo-yo and on a blanket. Then it lives.
    public Node V5()
    {
        static (string, string, string, Node, Node) Letter(string letter, string thing, string how) => (letter, thing, how, AsOne(), AsOne());
        var part = new C2_L07_V5();
        var scene = part.Papers(Place.Zoo, Friend("owl", -740, Pose.Point, .9f, -400), tries: true,
            Letter("w", "wolf", "Down, up, down and up."),
            Letter("x", "fox", "Down this way, and down that way."),
            Letter("y", "yo-yo", "A short line, and a long one."),
            Letter("z", "zebra", "Across, down, and across."));
        var board = scene["blackboard"];
        (board.Size, board.Position) = (new(620, 690), new(-200, 105));
        (board["paper"].Size, board["paper"].Position) = (new(580, 650), default);
        (board.Get<Shape>()!.Color, board.Get<Shape>()!.Bottom) = (Color.Clear, null);
        board["surface"].Hide();
        board["paper"]["letter"].Get<LetterGuide>()!.Tint = "#FFFFFF50";
        (Node Waits, Node Does)[] pages = [ToTheMoon(), OutOfTheBox(), OnAString(), OnTheBed()];
        part.openings = [pages[0].Waits, .. pages.Select(page => page.Waits)];
        foreach (var page in pages.SelectMany(p => new[] { p.Waits, p.Does })) page.Add(new ShowsAlone { Page = Later(page) });
        foreach (var (letter, (_, does)) in part.itemsList.Skip(1).Zip(pages)) letter["right"].Add(new ShowsAlone { Page = does });
        pages[0].Waits.Show();
        scene.Add(AsOne(pages.SelectMany(p => new[] { p.Waits, p.Does }))).Index = 0;
        return scene;
    }

    const float Writes = -200;

    static Node Living(string letter, Color colour, float x, float y, float size) => ClayLetters.Clay($"{letter}/cheers/glad/{colour}", x, y, size).Comes(.1f).Bobs(0, 60, .5f).Bobs(0, 60, 1.1f);

    static (Node, Node) ToTheMoon()
    {
        static Node Night(params IEnumerable<IPiece?> with) => View(new(Place.Forest, Mood.Night), 1.3f, 0, 40, [Pic("🌕", 560, 210, 560), Pic("🪨", Writes, 30, 1000), .. with]);
        return (Night(Friend(Wolf, 530, Pose.Sit, 1.5f, -420)), Night(Friend(Wolf, 620, Pose.Cheer, 1.5f, -420), Living("w", "#6FA8FF", 290, -420, 440)));
    }

    static (Node, Node) OutOfTheBox()
    {
        static Node Yard(params IEnumerable<IPiece?> with) => View(new(Place.Street, Mood.Evening), 1.4f, 100, 60, [Pic("front of a box", Writes, 105, 900), .. with]);
        return (Yard(Pic("fox's tail", 700, -40, 330).Wobbles(14, .6f).Wobbles(14, 1.6f), Pic("front of a box", 520, -220, 560)),
            Yard(Friend("fox", 640, Pose.Jump, 1.2f, -260).Feels(Feeling.Laughs), Pic("front of a box", 640, -270, 520), Living("x", "#5CC96B", 270, -440, 440)));
    }

    static (Node, Node) OnAString()
    {
        static Node Playground(params IEnumerable<IPiece?> with) => View(new(Place.Playground), 1.3f, 0, 40,
            [Oval(Writes, 105, 800, 800, "#8E5BD6", "#6A3DB0"), Oval(Writes, 105, 700, 700, "#A678E8", "#7E4CC8"), Cord("#F2C14E", 12, new(Writes + 330, 300), new(345, 90)), .. with]);
        return (Playground(Friend("mei", 500, Pose.PointUp, 1.25f, -430).Feels(Feeling.Surprised)),
            Playground(Friend("mei", 740, Pose.Laugh, 1, -430), Living("y", "#FFC93C", 370, -330, 480)));
    }

    static (Node, Node) OnTheBed()
    {
        static Node Room(params IEnumerable<IPiece?> with) => View(new(Place.Bedroom, Mood.Night), 1.3f, 0, 40, [Duvet(Writes, 105, 720, 780, "#4A63C8"), .. with]).Bare();
        // It says "Zzz!", and there they are.
        return (Room(Friend("🦓", 530, Pose.Stand, 1.5f, -420)),
            Room(Friend("🦓", 560, Pose.Sleep, 1.6f, -420), AsOne(Enumerable.Range(0, 3).Select(i => Living("z", "#FF86AE", 330 + i * 210, -60 + i * 120, 400 - i * 70).Floating()))));
    }

    // Every question has a page of its own, with the words beside it.
    public Node V6()
    {
        const float foot = -400;
        return AskOnPages(Place.Forest, "mei",
            ToRead("Knock, knock! Who's at my door? It's a [wolf]!", "worm, yawn", "Mmm! He has a pizza for me!", new(Place.LivingRoom, Mood.Evening), 1.3f,
                AsOne(Pic("scenery/door", 160, 75, 680), Friend("mei", -500, Pose.Listen, 1.25f, foot).Feels(Feeling.Surprised)),
                Pic("scenery/open door", 200, 85, 720), Friend(Wolf, 90, Pose.Hold, 1.5f, foot, "🍕"), Friend("mei", -500, Pose.Cheer, 1.25f, foot)),
            ToRead("Who's in Owl's book? It's a [worm]!", "watch, wolf", "It can read all night!", new(Place.Library, Mood.Night), 1.5f,
                AsOne(Friend("owl", -530, Pose.Think, 1.3f, foot).FacingRight(), Pic("📖", 110, -170, 680)),
                Friend("🪱", 110, Pose.Stand, 1.5f, -190).Floating(), Pic("👓", -54, 140, 230).Floating(), Pic("📖", 110, -230, 680), Friend("owl", -530, Pose.Head, 1.3f, foot).Feels(Feeling.Surprised).FacingRight()),
            ToRead("What's the time? Owl looks at her [watch].", "yawn, worm", "Oh no! Her watch is asleep, too!", new(Place.Park, Mood.Night), 1.4f,
                Friend("owl", -230, Pose.Think, 1.5f, foot),
                Friend("owl", -600, Pose.Shrug, 1.2f, foot).Feels(Feeling.Surprised), Pic("owl's watch/asleep", 70, -10, 780).Floating().Wobbles(4, .2f), Pic("💤", 370, 360, 220).Floating().Comes(.3f)),
            ToRead("Mei is so tired! She has to [yawn].", "wolf, watch", "Aaah! Now we all have to yawn!", new(Place.Bedroom, Mood.Night), 1.5f,
                Friend("mei", -230, Pose.Hold, 1.4f, foot, "🧸").Feels(Feeling.Tired),
                AsOne(new[] { ("bear", -700), ("fox", -340), ("owl", 300) }.Select(who => Friend(who.Item1, who.Item2, Pose.Stand, 1.1f, -330).Feels(Feeling.Tired))),
                Friend("mei", -30, Pose.Think, 1.5f, -520).Feels(Feeling.Tired)));
    }

    // A day at the zoo, from the first sun to the last yawn.
    public Node V8()
    {
        static Node Gate(float x) => Sign("ZOO", x, Foot, "#2F7D5C", 480);
        static Node Main(string name, Node waits, params IEnumerable<IPiece?> then) => Spot(name, 60, -100, 600, 700, waits, then);
        static Node Thing(string name, Sprite picture, float x) => Spot(name, picture, x, -230, 400);
        var quiz = AskOnPages(Place.Zoo, "owl",
            new("z, z … Is it a horse? No!", "zebra", View(new(Place.Zoo, Mood.Evening), 1.3f, 0, 60, Stands("horse", "🐎", -640, 1),
                Main("zebra", AsOne(Friend("🦓", 60, Pose.Sleep, 1.7f, Foot), Pic("💤", 330, 160, 190).Floating()), Pic("🌞", 60, 130, 760).Floating().Comes(.1f), Friend("🦓", 60, Pose.Jump, 1.4f, -400)), Stands("pig", "🐖", 700))),
            new("Tick, tock! It has a face, but no nose.", "watch", View(new(Place.Bedroom), 1.5f, 200, 60, Stands("mei", "mei", -620),
                Main("watch", Pic("owl's watch/awake", 60, -100, 680), Pic("owl's watch/awake", 60, -100, 680).Wobbles(14, .1f, .1f).Wobbles(14, .5f, .1f), Pic("🔴", 60, -110, 130).Floating().Comes(.3f)), Stands("elephant", "🐘", 680)).Bare()),
            new("w, w … He has big grey ears.", "wolf", View(new(Place.Forest), 1.3f, 0, 60, Stands("rabbit", "🐇", -620, 1.3f),
                Main("wolf", Friend(Wolf, 60, Pose.Stand, 1.6f, Foot), Friend(Wolf, 60, Pose.Cheer, 1.7f, Foot), AsOne(SideBySide(2, 210).Select(x => Friend("🐦", 60 + x, Pose.Cheer, .5f, 260).Floating().Comes(.2f)))),
                Stands("frog", "🐸", 690))),
            new QuestionPage("Aaah! I'm so tired!", "yawn", View(new(Place.Bathroom), 1.4f, 0, 60, Stands("owl", "owl", -620),
                Main("yawn", Friend("mei", 60, Pose.Think, 1.5f, Foot).Wears(Clothes.Pyjamas).Feels(Feeling.Tired)), Stands("worm", "🪱", 700)).Bare())
                .Then(View(new(Place.Bathroom), 1.6f, 200, 60, Friend("🐘", 430, Pose.Water, 1.8f, Foot), Pic("💦", -160, 170, 420).Floating(), Friend("mei", -460, Pose.Shrug, 1.3f, Foot).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised)).Bare()),
            new("Lions, tigers and elephants live here.", "zoo", View(new(Place.Zoo), 1.2f, -100, 60, Thing("house", "🏠", -770),
                Main("zoo", Gate(60), Friend("🐘", 60, Pose.Cheer, 1.5f, -330), Friend(Lion, -270, Pose.Cheer, 1, Foot), Friend(Tiger, 390, Pose.Cheer, 1, Foot)), Thing("bus", "🚌", 790))),
            new("w, w … It's in the apple!", "worm", View(new(Place.Garden, Mood.Rain), 1.6f, 0, 60, Stands("hedgehog", "🦔", -620),
                Main("worm", Pic("worm in an apple", 60, -130, 620), Pic("🍎", 60, -180, 500), Friend("🪱", 60, Pose.Cheer, .9f, -10).Floating(), Pic("☂️", 80, 270, 400).Floating().Comes(.2f)), Stands("duck", "🦆", 700))),
            new("Good morning, wolf! Where are you?", "wolf", View(new(Place.Snow), 1.3f, 0, 60, Stands("penguin", "🐧", -620),
                Main("wolf", AsOne(Friend(Wolf, 60, Pose.Stand, 1.5f, -520).InAHole(), Pic("snowdrift", 60, -320, 900).Floating()), Friend(Wolf, 60, Pose.Jump, 1.4f, -380), Pic("snowdrift", 60, -360, 900).Floating()),
                Stands("bear", "bear", 700, .95f))),
            new QuestionPage("Black, white, black, white! Who is it?", "zebra", View(new(Place.Street, Mood.Evening), 1.4f, 100, 60, Stands("flamingo", "🦩", -620),
                Main("zebra", Friend("🦓", 60, Pose.Stand, 1.8f, Foot)), Stands("worm", "🪱", 710)))
                .Then(View(new(Place.Theatre), 1.4f, 0, 0, Stretched("cone of light", 60, 0, 1300, 1150), Friend("🦓", 60, Pose.Cheer, 1.5f, -260).Floating(), Pic("🎹", 60, -240, 720), Pic("🎶", -420, 180, 260).Floating().Comes(.3f), Pic("🎵", 560, 220, 220).Floating().Comes(.6f))),
            new QuestionPage("What's the time? Look at it!", "watch", View(new(Place.Park, Mood.Evening), 1.5f, 0, 60, Thing("ball", "⚽", -640),
                Main("watch", Pic("owl's watch/6", 60, -100, 660)), Thing("kite", "🪁", 700)))
                // It's time for dinner.
                .Then(View(new(Place.Park, Mood.Evening), 1.6f, 0, 60, Friend(Lion, -440, Pose.Cheer, 1.2f, -300), Friend("owl", 60, Pose.Cheer, 1.3f, -280), Friend("🐘", 520, Pose.Cheer, 1.5f, -300),
                    Table(0, -380, 1500, 240, "#FFE3E6"), AsOne(new[] { "🍖", "🍕", "🍉", "🍰", "🍌" }.Select((food, i) => Pic(food, -560 + i * 280, -40, 230))))),
            new("Let's say good night to all the animals!", "zoo", View(new(Place.Zoo, Mood.Night), 1.4f, 200, 60, InTheDark(60, 0), Thing("bath", "🛁", -770),
                Main("zoo", Gate(60), Friend(Lion, -280, Pose.Wave, 1.1f, Foot), Friend("🐘", 60, Pose.Wave, 1.4f, Foot), Friend("🦓", 430, Pose.Wave, 1.1f, Foot)), Thing("car", "🚗", 800))));
        return WithCounter(quiz, View(new(Place.Zoo, Mood.Night), 1.3f, 0, 60, Pic("moon asleep", 240, 170, 560).Floating(), InTheDark(240, 0),
                Friend("owl", -660, Pose.Think, 1.15f, Foot).Feels(Feeling.Tired).FacingRight(), Friend(Lion, -230, Pose.Sleep, 1.15f, Foot),
                Friend("🪱", 260, Pose.Sleep, 1.5f, Foot), Friend(Wolf, 690, Pose.Sleep, 1.1f, Foot)))
            .Ends("owl", "Good night, zoo! Aaah! Good night, Owl!");
    }
}
