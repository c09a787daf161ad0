/*
 * Builds a lesson about a train trip: tables of places, hosts and words, and the scenes V1 to V8,
 * each of which returns a new tree of nodes. V1 and V5 share the carriage interior made by Inside.
 * V2, V4 and V7 first let a helper build a standard scene, then find parts in it by name or type
 * and move or extend them, so the scene has to exist before its parts are touched. Paint registers
 * drawn pictures when the module loads, and V4, V5, V7 and V8 use them by name.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox has the window seat, until the train goes through a tunnel.</summary>
public sealed class C3_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The train trip", "🚞");

    public override Place[] Places => [Place.Station, Place.Hills, Place.River, Place.Hills, Place.Hills, Place.Cave, Place.Mountains, Place.Station];

    public override string[] Hosts => ["fox", "pip", "bear", "fox", "panda", "pip", "mouse", "fox"];

    /// <summary>
    /// V2 hands these to Tour and then finds each thing by its name, with the stops listed in this
    /// same order. Rename, add or move a word here and the table in V2 must follow.
    /// </summary>
    static readonly Word[] words =
    [
        new("ticket", "🎫", "Here is my ticket!", "Where is my ticket?"),
        new("seat", "💺", "This is my seat.", "Where is my seat?"),
        new("village", "🏘️", "I can see a village.", "Where is the village?"),
        new("tunnel", "tunnel", "Oh! It's dark in the tunnel.", "Where is the tunnel?"),
        new("mountain", "⛰️", "I can see a mountain. It's so high!", "Where is the mountain?"),
    ];

    /// <summary>Inside a train: what is outside goes past the window, and two seats stand before it, the right one at the window.</summary>
    static Node Carriage(Backdrop outside, IEnumerable<Node> passing, params IEnumerable<IPiece?> inside) =>
        Page(outside, [.. passing, .. Inside(-430, 330), .. inside]);

    /// <summary>
    /// The wall is a clear shape with a thick border: 480 off each side of 2300 by 1400 leaves an
    /// opening of 1340 by 440, and the frame of 1400 by 500 covers its edge. The wall's left end is
    /// at -820, so the side piece, from -1010 to -770, closes the rest. Carriage puts passing
    /// things before these pieces, so they show only through the opening. Seats come last and stand
    /// in front of the wall.
    /// </summary>
    static Node[] Inside(params IEnumerable<float> seats) =>
    [
        Group("side", -890, 150, 240, 1400, new Shape { Color = "#FFE7BE", Touchable = false }),
        Group("wall", 330, 150, 2300, 1400, new Shape { Color = Color.Clear, Border = 480, BorderColor = "#FFE7BE", Touchable = false }),
        Group("frame", 330, 150, 1400, 500, new Shape { Color = Color.Clear, Border = 34, BorderColor = "#E0685A", Radius = 60, Touchable = false }),
        Group("floor", 0, -470, 1920, 180, new Shape { Color = "#C98E5C", Bottom = "#A9704A", Touchable = false }),
        .. seats.Select(Seat),
    ];

    /// <summary>
    /// The cushion is added after the back and covers its lowest part: the back goes down to -125,
    /// the cushion up to -60. With the group at -215 the cushion ends at -405, just below the
    /// floor's upper edge at -380, so the seat doesn't float.
    /// </summary>
    static Node Seat(float x) => Group("seat", x, -215, 460, 430,
        Flat("back", 0, 40, 420, 330, "#4FA3FF"), Flat("cushion", 0, -125, 460, 130, "#2F7FD6"));

    /// <summary>
    /// Size and height are fixed to suit Seat, so x alone chooses the place: 330 is the seat at the
    /// window, -430 the other. On the last page of V1, 160 is still on the window seat, which
    /// begins at 100, and leaves room for Fox at 590.
    /// </summary>
    static Node Sitting(string who, float x, Pose pose = Pose.Sit) => Friend(who, x, pose, .95f, -330);

    // Goes past the window again and again.
    static Node Passing(Sprite thing, float y, float size, float at = 0) => Figure(thing, 1300, y, size).Moves(-700, y, at, 5);

    /// <summary>
    /// The pages follow on from each other by position. Fox has 330 and Pip -430 until the tunnel,
    /// where the two pairs of eyes cross to each other's x, both starting at 3 and taking 1.6. The
    /// next page therefore has Pip at 330 and Fox at -430. Change one of these and the swap in the
    /// dark no longer explains what is seen afterwards.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "Here are our tickets, Pip!"), ("pip", "Come on, Fox! The train is here!")],
            Page(Place.Station, Friend("fox", -900, holds: "🎫").Walks(-260), Friend("pip", 420, Pose.Wave).Does(Pose.Cheer, 2.5f))),
        ([("pip", "Where is my seat?"), ("fox", "Here! And my seat is at the window!")],
            Carriage(
                new(Place.Station),
                [],
                Sitting("fox", 330),
                Friend("pip", -1150).Walks(-800).Does(Pose.Think, 1),
                Big("❓", -640, 250, 170).Comes(1))),
        ([("fox", "I can see a mountain! I can see a village, too!"), ("pip", "I can't see it! You are too big, Fox!")],
            Carriage(new(Place.Hills), [Passing("⛰️", 110, 400), Passing("🏘️", 50, 290, 2.2f)], Sitting("fox", 330), Sitting("pip", -430))),
        ([("fox", "Oh! A tunnel! It's dark!"), ("pip", "Hee, hee, hee!")],
            Group("page", 0, 0, World.Width, World.Height, new Shape { Color = "#10162B", Touchable = false },
                Eyes(330, 60).Moves(-430, 60, 3, 1.6f), Eyes(-430, -20).Moves(330, -20, 3, 1.6f).Sounds("fx:whoosh", 3))),
        ([("pip", "Now I can see the river!"), ("fox", "Hey! Where is my seat?")],
            Carriage(
                new(Place.River),
                [Passing("🌲", 130, 300), Flat("river", 330, -40, 1500, 150, "#58BFFF", 0), Passing("⛵", 50, 250, 2)],
                Sitting("pip", 330),
                Friend("fox", -430, Pose.Think, .95f))),
        ([("pip", "Come here, Fox! It's a big window."), ("fox", "You are right. We can look out together!")],
            Carriage(
                new(Place.Mountains),
                [Passing("🚡", 230, 200), Passing("🐄", 0, 190, 2)],
                Sitting("pip", 160),
                Friend("fox", -430, Pose.Stand, .95f).Walks(590, .5f).Does(Pose.Cheer, 3),
                Big("💛", 375, 330, 150).Comes(3.4f))));

    static Node Eyes(float x, float y) => Group("eyes", x, y, 300, 170, Pic("👀", 0, 0, 260));

    // The line begins at the station, goes through the tunnel, and ends on the mountain.
    public Node V2()
    {
        var scene = Tour("🚂", words);
        var part = scene.Get<IntroWay>()!;
        (string Name, float X, float Y, float Size, Vector2 Stop)[] line =
        [
            ("ticket", -745, -45, 270, new(-555, -185)),
            ("seat", -440, -70, 290, new(-260, -185)),
            ("village", -90, 10, 400, new(0, -185)),
            ("tunnel", 330, -110, 430, new(330, -175)),
            ("mountain", 730, 20, 560, new(720, 300)),
        ];
        // rollPos has two entries for each word, and both get the same halt: word 0 has entries 0
        // and 1, word 4 has 8 and 9. The train so stays in place between the two. The index is the
        // only link, so the table must keep the order of the words.
        foreach (var (i, stop) in line.Index())
        {
            // Dividing by the thing's own width makes it Size wide, whatever it measured before:
            // one 300 wide that should be 270 gets a scale of .9 on both axes. Its width must not
            // be zero.
            var thing = scene[stop.Name];
            (thing.Position, thing.Scale) = (new(stop.X, stop.Y), new(stop.Size / thing.Width));
            // The halt has no size and draws nothing. It is there because rollPos wants a node to
            // go to, not a pair of numbers.
            var halt = scene.Add(Group("halt", stop.Stop.X, stop.Stop.Y, 0, 0));
            part.rollPos[2 * i]._pos = part.rollPos[2 * i + 1]._pos = halt;
        }
        var train = part.roll!;
        (train.Pivot, train.Size, train.Scale, train.Position) = (new(.5f), new(250, 250), new(-1, 1), line[0].Stop);
        // It is seen in the tunnel's mouth, and in front of everything else.
        train.Index = scene["tunnel"].Index;
        // This must come after the train has taken the tunnel's Index. The other way round, the
        // train would be given the tunnel's new place at the front and not the one it has just
        // left.
        scene["tunnel"].ToFront();
        return scene.Lying(Group("line", 0, 0, 0, 0,
        [
            Pic("station", -745, 20, 430),
            Scenic.Box(-600, -215, 720, 90, 14, "#D8D3E4", "#B9B3CB"),
            Scenic.Box(0, -292, 1960, 26, 8, "#8A93A6"),
            .. SideBySide(18, 110).Select(x => Scenic.Box(x, -312, 34, 22, 5, "#A9704A")),
        ]));
    }

    public Node V3() => Tracing(
        ("r", new("river", "river", "r, r, river!", "")), ("r", new("road", "🛣️", "r, r, road!", "")), ("R", new("robot", "🤖", "r, r, robot!", "")));

    // What has been ticked off goes past outside.
    public Node V4()
    {
        (string Name, Sprite Picture, string Reply)[] seen =
        [
            ("river", "river", "r, r, river!"),
            ("cow", "🐄", "Moo! Hello, cow!"),
            ("village", "🏘️", "What a nice village!"),
            ("bridge", "bridge by day", "Up we go, over the bridge!"),
            ("mountain", "⛰️", "The mountain is so high!"),
            ("boat", "⛵", "Bye-bye, boat!"),
            ("tunnel", "tunnel", "Oh! It's dark!"),
            ("horse", "🐎", "Run, horse, run!"),
        ];
        // Two rows of four, in the order of seen: the first window belongs to the river, the fifth
        // to the mountain.
        Vector2[] windows = [.. InRows(seen.Length, 4, 345, 235, 225, 60)];
        // Made into an array at once, because the same nodes are used twice: here as part of the
        // scenery, and below as what each card sends past. A lazy Select would build new ones the
        // second time, which are not in the scene.
        Node[] passing = [.. seen.Select(s => GoesPast.Waiting(Pic(s.Picture, 0, -215, 250)))];
        // Pictures, windows and replies all follow the order of seen, while the questions have an
        // order of their own and find their card by name. A new thing needs an entry in seen and a
        // question.
        var scene = new C3_L09_V4().Around(
            [
                Scenic.Box(225, 45, 1450, 530, 70, "#E0685A", "#C94F44"),
                Scenic.Box(225, 318, 1480, 34, 17, "#B3423A"),
                .. SideBySide(6, 240).Select(x => Scenic.Oval(225 + x, -230, 120, 120, "#4A5068", "#2E3445")),
                Scenic.Box(0, -292, 1960, 22, 8, "#8A93A6"),
                .. windows.Select(at => Scenic.Box(at.X, at.Y, 305, 212, 46, "#CFEFFF", "#C4EBA6").Edged(10, Color.White)),
                .. passing,
                Host(),
            ],
            [.. seen.Zip(windows, (s, at) => (s.Name, s.Picture, at.X, at.Y, 190f))],
            ("Look out of the window! I can see a cow. Tick it!", "cow"),
            ("Now I can see a mountain.", "mountain"),
            ("There are many houses! It's a village.", "village"),
            ("Look! A horse! It can run fast.", "horse"),
            ("I can see a boat.", "boat"),
            ("The boat is on the river. Tick the river!", "river"),
            ("We go over a bridge.", "bridge"),
            ("And what comes now? It's a dark tunnel!", "tunnel"))
            .Replies([.. seen.Select(s => s.Reply)]);
        // Cards and pictures are paired by position, so cardTransList has to keep the order of
        // seen. Zip stops at the shorter list: a card without a partner would get no GoesPast, and
        // no error would tell.
        foreach (var (card, thing) in scene.Get<CardQuizPart>()!.cardTransList.Zip(passing)) card["right"].Add(new GoesPast { Who = [thing] });
        return On(Place.Hills, scene);
    }

    // Everybody sees the ticket but the friends.
    public Node V5() => Dialogue(
        ("bear happy wears peaked-cap at -560", "Good morning! Tickets, please!",
            "panda sits at 20, mouse at 600 -285, ticket on the floor at 600 -335 size 1.6"),
        ("panda happy stands 🎫", "Here you are!", "bear happy ✂️"),
        ("bear stands kneels", "Thank you. And where is your ticket, Mouse?", "panda stands, mouse surprised"),
        ("mouse scared", "Oh no! I can't find it!", "panda worried"),
        ("panda kneels at 200", "Is it under your seat?", "🧦 at 400 -320 size .55, bear think stands"),
        ("mouse worried 🎒", "No, it isn't. Is it in my bag?", "🧀 at 790 -315 size .5, ☂️ at 890 -300 size .4, 🧦 goes"),
        ("panda laughs points stands", "Mouse! You are on your ticket!", "mouse surprised, 🧀 goes, ☂️ goes, bear surprised"),
        ("bear laughs",
            "Ha, ha! Thank you, Mouse. Have a good trip!",
            "ticket on the floor becomes ticket with an eye at 600 -25 size 1, mouse stands, panda laughs"))
        .Behind(Inside(-500, 20, 600));

    /// <summary>
    /// These words have their own sentences and are not the lesson's words. Placed finds each by
    /// name, so the names in both lists must agree. The ticket's question also tells that it is
    /// dark, so it belongs at the start.
    /// </summary>
    public Node V6() => By(new LightAtTheEnd(), () => SearchWithTorch(
    [
        new("ticket", "🎫", "My ticket! It was under my nose.", "We are in the tunnel, and it's dark! Where is my ticket?"),
        new("hat", "🎩", "Here is your hat, Fox!", "Where is Fox's hat?"),
        new("bag", "🎒", "That's my bag! Thank you!", "Can you find my bag?"),
        new("seat", "💺", "Here is my seat. Now I can sit down!", "And where is my seat?"),
        new("apple", "🍎", "Yum! My apple!", "I want to eat something red and round. Where is it?"),
        new("teddy", "🧸", "Don't be scared, Teddy! I'm here.", "Teddy is scared! Where is he?"),
    ], Place.Cave)
        .Placed(
            ("ticket", -770, -40, 270),
            ("hat", -480, -200, 320),
            ("bag", -160, -150, 340),
            ("seat", 190, -160, 350),
            ("apple", 510, -215, 270),
            ("teddy", 790, -140, 340)));

    // What is spelled goes past.
    public Node V7()
    {
        var scene = SpellAndTurn(
        [
            new("red", "🟥", "Our train is red!", "Spell the word red."),
            new("run", Doing("fox", Pose.Run), "Run! The train is here!", "Spell the word run."),
            new("car", "🚗", "The car is fast, too!", "Spell the word car."),
        ]);
        // One picture for each word above, in the same order: red, run, car. The array's type is
        // written out because names and the result of Doing both have to become a Sprite.
        Node[] passing = [.. new Sprite[] { "red train", Doing("fox", Pose.Run), "🚗" }.Select(p => GoesPast.Waiting(Pic(p, 0, -215, 290)))];
        // Unlike in V4, one GoesPast gets all the pictures, since the words share a single card
        // image. It only refers to them, so the loop below still has to put them into the scene.
        scene.Get<CharacterPart>()!.cardImage!.Node.Add(new GoesPast { Who = passing });
        foreach (var piece in passing) scene.Add(piece);
        return scene;
    }

    // Fox looks back at the whole way. What is found shows how it was.
    public Node V8() => Closing(new C3_L03_V8().LooksFor(Place.Hills, [Host()],
        [
            Playing("river",
                280, -150, 1400, 84,
                River(),
                River(), Pic("⛵", 700, -70, 230).Moves(-200, -70, 0, 2)),
            Playing("mountain", "⛰️",
                640, 205, 600,
                mountain => mountain,
                Friend("mouse", 640, Pose.Cheer, .5f, 320).Comes(.1f)),
            Playing("village", "🏘️",
                -280, 120, 370,
                village => village.Bobs(0, 30, 0).Bobs(0, 30, .7f),
                Pic("👨‍👩‍👧", -280, 350, 180).Comes(.1f)),
            Playing("tunnel", 140, 90, 380, 360,
                Pic("tunnel", 140, 90, 380),
                Pic("tunnel", 140, 90, 380), Pic("red train", 140, 20, 130).Moves(60, -20, 0, .9f).Grows(2.2f, 0, .9f)),
            Playing("seat", 480, 20, 230, 240,
                Pic("💺", 480, 20, 230),
                Pic("💺", 480, 20, 230), Friend("pip", 470, Pose.Sit, .5f, 0)),
            Playing("ticket", 820, 10, 230, 230,
                Pic("🎫", 820, 10, 230),
                Pic("🎫", 820, 10, 230).Turns(360, 0, .7f).Grows(1.4f, 0, .7f)),
        ],
        ("It's soft, and you can sit on it.", "seat"),
        ("Buy it first. Then you can go by train.", "ticket"),
        ("Fox can't see his hand in there.", "tunnel"),
        ("It's higher than all the houses.", "mountain"),
        ("Many families live there.", "village"),
        ("r, r! It's long and full of water.", "river"),
        ("It's small and yellow. Show it to Bear!", "ticket"),
        ("In we go, and out we come!", "tunnel"),
        ("I can see many little houses.", "village"),
        ("My legs are tired! Where is my seat?", "seat")), Grows.Train).Ends("fox", "All aboard! Bye-bye!");

    /// <summary>
    /// Each T mirrors the last control point, so the bends alternate: after 170 comes 130, then 170
    /// again. Heights count downwards in the path, so its 150 is the -150 at which V8 places the
    /// river.
    /// </summary>
    static Node River() => Scenic.Stroke("M -460 150 Q -200 170 100 150 T 600 150 T 1100 150", 76, "#58BFFF", "#3FA6EE");

    [ModuleInitializer]
    internal static void Paint()
    {
        // The posts sink towards the ends as the arch does: at x = 0 they are at 70, at x = 186 at
        // 70 - 34596 / 480, about -2. The deck's middle is at 45, a quarter of -40 twice and half
        // of 130.
        Sprite.Paint("bridge by day", 512, () => Group("", 0, 0, 500, 500,
        [
            Scenic.Box(0, 0, 480, 480, 60, "#BFE6FF", "#E7F7FF"),
            Scenic.Box(0, -120, 480, 240, 60, "#8FD468", "#6DBB4C"),
            Scenic.Box(0, -130, 270, 220, 30, "#58BFFF", "#3FA6EE"),
            .. SideBySide(7, 62).Select(x => Scenic.Box(x, 70 - x * x / 480, 18, 110, 9, "#A9704A")),
            Scenic.Stroke("M -220 40 Q 0 -130 220 40", 54, "#C98E5C"),
            Scenic.Stroke("M -220 -70 Q 0 -240 220 -70", 24, "#C98E5C"),
        ]));
        Sprite.Paint("red train", 512, () => Group("", 0, 0, 500, 500,
        [
            Scenic.Box(0, 20, 490, 240, 70, "#FF5B5B", "#D8343F"),
            .. SideBySide(3, 140).Select(x => Scenic.Box(x, 55, 110, 96, 22, "#DDF4FF", "#A8DBF5")),
            Scenic.Box(0, -30, 490, 22, 0, Color.White),
            .. SideBySide(4, 115).Select(x => Scenic.Oval(x, -110, 84, 84, "#4A5068", "#2E3445")),
        ]));
        // V5 calls for this and the next picture by name inside its stage directions, where the
        // compiler can't notice a misspelling. The first lies at x 600, right under Mouse, and
        // later becomes the second.
        Sprite.Paint("ticket on the floor", 512, () =>
        {
            var ticket = Pic("🎫", 0, 0, 490);
            // Only the height shrinks, to 42 percent, so the ticket looks as if it lay flat. The
            // group around it keeps the full 500 by 500.
            ticket.Scale = new(1, .42f);
            return Group("", 0, 0, 500, 500, ticket);
        });
        // The order makes the eye: lid, pupil, then the glint, each smaller than the one before
        // and lying on it.
        Sprite.Paint("ticket with an eye", 512, () => Group("", 0, 0, 500, 500,
            Pic("🎫", 0, 0, 490),
            Scenic.Oval(0, 0, 150, 150, "#CFC6DE"),
            Scenic.Oval(0, 0, 66, 84, Color.Ink),
            Scenic.Oval(-14, 20, 22, 26, Color.White)));
    }
}
