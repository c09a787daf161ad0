/*
 * Makes a lesson of eight activities about "was" and "were": a story, new words, naming, a town to
 * remember, pockets full of clues, a song, a puzzle of who was where and when, and sentences to
 * finish. V1 to V8 build one activity each, and Places and Hosts are in the same order. What they
 * share are the pictures that Paint stores under names before they are asked for. V1 to V4 and V6
 * hand their tables to ready-made kinds of activity, while V5, V7 and V8 put a scene together from
 * questions, answers, and things to tap or drag.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Yesterday Fox was everywhere, and Bear and Panda ran after him with a cake. He was at their door, too: with tickets for a film.</summary>
public sealed class C8_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Where were you yesterday?", "📍");

    /// <summary>
    /// In the order of V1 to V8. The fourth to the eighth are named again where those activities
    /// are built, so a change here needs the same change there.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Meadow,
        Place.LivingRoom,
        Place.Bus,
        Place.Street,
        Place.Room,
        Place.River,
        Place.Street,
        Place.Station,
    ];

    /// <summary>
    /// In the order of V1 to V8, too: the sixth is "pip", who is also named as the singer in V6.
    /// </summary>
    public override string[] Hosts => ["bear", "mei", "jun", "mei", "owl", "pip", "pip", "jun"];

    /// <summary>
    /// Names of the pictures that Paint makes. Where a Sprite is expected, the name is enough, so
    /// it has to be the same in both places. The first four are also the words themselves; "was"
    /// and "were" have pictures with longer names.
    /// </summary>
    const string Aquarium = "aquarium", Countryside = "countryside", Pool = "swimming pool", Yesterday = "yesterday", Was = "snail was", Were = "they were";

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls this by itself, once, before other code of the module is used, so the
    /// pictures have their names before an activity asks for them. For that the method has to stay
    /// static, without parameters or result, and reachable within the assembly. The warning that is
    /// switched off around the attribute advises against it in libraries.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // What comes later in the list lies on top. The water is 60 smaller than the frame both
        // ways, which leaves a rim of 30 all round, and the sand ends at -220, just where the
        // water does.
        Sprite.Paint(Aquarium, 512, () => Group("", 0, 0, 600, 600,
            Flat("frame", 0, 0, 590, 500, "#2F5D8C", 50),
            Flat("water", 0, 0, 530, 440, "#5CC4F0", 30),
            Flat("sand", 0, -185, 530, 70, "#F5D98B", 24),
            Pic("🦈", -40, 70, 370),
            Pic("🐠", 150, -90, 170),
            Pic("🪸", -170, -130, 150)));
        // The grass reaches from -250 to -20 and so ends with the sky, whose round corners it
        // shares. With another height or radius the sky would show below it.
        Sprite.Paint(Countryside, 512, () => Group("", 0, 0, 600, 600,
            Flat("sky", 0, 0, 590, 500, "#BDE8FF", 50),
            Flat("grass", 0, -135, 590, 230, "#8BD46A", 50),
            Pic("☀️", 190, 160, 130),
            Pic("🐄", -60, -30, 350),
            Pic("🌾", 200, -130, 200),
            Pic("🌾", -220, -170, 130)));
        // A rim of 40 is left around the water. The two ropes, at 66 and -66, part its height of
        // 400 into three lanes of 125, 114 and 125.
        Sprite.Paint(Pool, 512, () => Group("", 0, 0, 600, 600,
            Flat("edge", 0, 0, 590, 480, "#F2E3C6", 60),
            Flat("water", 0, 0, 510, 400, "#5CC4F0", 40),
            Flat("rope", 0, 66, 510, 18, Color.White, 9),
            Flat("rope", 0, -66, 510, 18, Color.Red, 9),
            Pic("🛟", 130, -130, 140)));
        // Thursday comes after Friday in the list, so it lies in front where they meet, and it is
        // the larger one. Days and numbers belong to the sentence in V2, "Today is Friday.
        // Yesterday was Thursday."
        Sprite.Paint(Yesterday, 512, () => Group("", 0, 0, 600, 600,
            CalendarPage("Friday", "6", 150, -70, 260),
            CalendarPage("Thursday", "5", -130, -70, 310),
            Pic("↩️", 20, 200, 170)));
        // One sits on the bench for "was" and two sit there for "were". That is the whole
        // difference between the two pictures, so the bench is the same.
        Sprite.Paint(Was, 512, () => OnBench(Pic(Doing("snail", Pose.Sit), 0, 60, 290)));
        Sprite.Paint(Were, 512, () => OnBench(Pic(Doing("bear", Pose.Sit), -125, 80, 350), Pic(Doing("panda", Pose.Sit), 125, 80, 340)));
    }

    /// <summary>
    /// The bench comes first, so whoever sits there is in front of it.
    /// </summary>
    static Node OnBench(params IEnumerable<Node> who) => Group("", 0, 0, 600, 600, [Pic("bench", 0, -70, 560), .. who]);

    // What is over has a yellow frame, as old photos do.
    static Node Past(Place place, params IEnumerable<IPiece?> with) => Page(place,
    [
        .. with,
        Group("frame", 0, 0, World.Width, World.Height,
            new Shape { Color = Color.Clear, Radius = 30, Border = 34, BorderColor = "#FFE08A", Touchable = false }),
    ]);

    /// <summary>
    /// What is told of yesterday is a Past page with a yellow frame; what happens now is a plain
    /// Page in the meadow. Pages go on from each other by their numbers: Fox's scarf flies to
    /// (-360, -25) on one page and hangs there on the next. Fox holds one ticket and two more come
    /// at 2.6 and 3 seconds, which makes the three he speaks of. On the last page Bear and Panda
    /// begin to laugh at 1.8, just before Fox does at 2.
    /// </summary>
    public Node V1() => Story(
        ([("bear", "Fox! Where were you yesterday?")],
            Page(Place.Meadow,
                Friend("bear", -480, Pose.Hold, 1.15f, holds: "🍰"),
                Friend("fox", 1150, Pose.Run, 1.15f).Walks(440, .3f).OnFace(Pic("🌾", 0, 0, 0), -.7f, .6f))),
        ([("fox happy", "Yesterday I was at the aquarium.")],
            Past(Place.UnderSea,
                Pic("🦈", 420, 160, 620),
                Pic("🐠", -640, 300, 200),
                Friend("fox", 60, Pose.Wave, 1.15f).Walks(-1250, 1.8f))),
        ([("panda", "We were at the aquarium, too!")],
            Past(Place.UnderSea,
                Pic("🦈", -500, 190, 560).Turns(-12, 1),
                Friend("panda", 1150, Pose.Run, 1.1f).Walks(560, .2f),
                Friend("bear", 1400, Pose.Carry, 1.1f, holds: "🎂").Walks(120, .2f))),
        ([("fox proud", "Then I was at the stadium.")],
            Past(Place.Park,
                Pic("🏟️", 0, 190, 820),
                Pic("🥅", 620, -180, 380),
                Friend("fox", -420, Pose.Kick, 1.15f),
                Pic("⚽", -220, -290, 130).Moves(610, -200, .5f, 1))),
        ([("bear tired", "So were we.")],
            Past(Place.Park,
                Pic("🏟️", 0, 190, 820),
                Pic("⚽", 620, -290, 130).Moves(820, -290, 0, 3),
                Friend("bear", 120, Pose.Carry, 1.1f, holds: "🎂").Feels(Feeling.Tired),
                Friend("panda", -330, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Tired),
                Pic("seagull", 900, 420, 260).Moves(360, 180, .2f, 1.2f))),
        ([("fox", "After lunch I was in the countryside.")],
            Past(Place.Farm,
                Pic("🌳", 620, 60, 720),
                Friend("fox", 330, Pose.Pick, 1.15f, holds: "🍎"),
                Scarecrow(-360),
                Pic("🧣", 330, 20, 150).Moves(-360, -25, 1.2f, 1))),
        ([("panda", "We were there, too! And this was your scarf.")],
            Past(Place.Farm,
                Scarecrow(-360),
                Pic("🧣", -360, -25, 170),
                Friend("panda", -40, Pose.Knock, 1.1f),
                Friend("bear", 330, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Pic("🍰", 560, -270, 190),
                Pic("🐄", 1200, -150, 460).Moves(760, -150, .3f, 1.4f))),
        ([("bear sad", "You were everywhere, but never with us.")],
            Page(Place.Meadow,
                Friend("bear", -360, Pose.Hold, 1.15f, holds: "🍒").Feels(Feeling.Sad),
                Friend("panda", -700, Pose.Stand, 1.1f).Feels(Feeling.Sad),
                Friend("fox", 480, Pose.Stand, 1.15f).Feels(Feeling.Surprised))),
        ([("fox shy", "I was at your door, three times! I have three cinema tickets.")],
            Page(Place.Meadow,
                Friend("fox", 320, Pose.Hold, 1.25f, holds: "🎟️").Feels(Feeling.Shy),
                Pic("🎟️", 560, 130, 200).Comes(2.6f),
                Pic("🎟️", 720, -40, 200).Comes(3),
                Friend("bear", -320, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Friend("panda", -680, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
        ([("panda happy", "A film! When is it?")],
            Page(Place.Meadow,
                Friend("panda", -380, Pose.Jump, 1.2f),
                Friend("bear", 40, Pose.Cheer, 1.1f),
                Friend("fox", 480, Pose.Hold, 1.15f, holds: "🎟️"))),
        ([("fox surprised", "Oh. It was yesterday.")],
            Page(Place.Meadow,
                Friend("fox", 420, Pose.Hold, 1.2f, holds: "🎟️").Feels(Feeling.Surprised).Does(Pose.Laugh, 2).Feels(Feeling.Happy, 2),
                Friend("bear", 0, Pose.Stand, 1.1f).Feels(Feeling.Surprised).Does(Pose.Laugh, 1.8f).Feels(Feeling.Happy, 1.8f),
                Friend("panda", -420, Pose.Stand, 1.1f).Feels(Feeling.Surprised).Does(Pose.Laugh, 1.8f).Feels(Feeling.Happy, 1.8f),
                Pic("🍒", 210, -280, 130).Comes(2.2f))));

    /// <summary>
    /// The scarf isn't part of it, because it arrives during the story. Its place in V1 is worked
    /// out from here: the head's lower edge is at 140 - 85 = 55, and with the group at -80 that is
    /// -25 on the stage. If head or group moves, the scarf has to move on both pages.
    /// </summary>
    static Node Scarecrow(float x) => Group("scarecrow", x, -80, 400, 560,
        Flat("pole", 0, -60, 30, 460, "#A9704A", 10),
        Flat("arms", 0, -20, 420, 28, "#A9704A", 10),
        Flat("shirt", 0, -60, 200, 220, "#E5705A", 30),
        Pill("head", 0, 140, 170, 170, "#F5D08A"),
        Pill("eye", -34, 155, 20, 24, Color.Ink),
        Pill("eye", 34, 155, 20, 24, Color.Ink),
        Pic("👒", 0, 225, 240));

    /// <summary>
    /// Each word has its picture, a sentence that tells it and a riddle that asks for it. The first
    /// four riddles do without their word. Those for "was" and "were" contain it, and there "she"
    /// or "they" shows whether one or two are meant.
    /// </summary>
    public Node V2() => TellAndAsk(
    [
        new("aquarium", Aquarium, "The aquarium was dark and blue.", "You see sharks, but you stay dry. Where are you?"),
        new("stadium", "🏟️", "The stadium was very loud.", "Ten thousand people shout \"Goal!\" Where are they?"),
        new("countryside", Countryside, "The air was fresh in the countryside.", "There's no bus here, only cows. Where are we?"),
        new("yesterday", Yesterday, "Today is Friday. Yesterday was Thursday.", "It's the day before today."),
        new("was", Was, "Snail was on a bench.", "She was there at noon, and at one, and at two."),
        new("were", Were, "Bear and Panda were on a bench.", "They were too heavy for it. Crack!"),
    ], Telling.Photos);

    /// <summary>
    /// Four of the six words from V2, with the same pictures but new sentences. "Was" and "were"
    /// aren't asked for by name; instead one of them is in each sentence.
    /// </summary>
    public Node V3() => NameThem(
    [
        new("stadium", "🏟️", "We were at the stadium with big red hats.", ""),
        new("aquarium", Aquarium, "Mouse was at the aquarium with her umbrella.", ""),
        new("countryside", Countryside, "My boots were clean before the countryside.", ""),
        new("yesterday", Yesterday, "I was seven yesterday. Today I'm eight!", ""),
    ], tells: true);

    /// <summary>
    /// Twelve places are told and eight are asked for; library, museum, swimming pool and school
    /// are just there to choose from. A question says what happened but not where, and its second
    /// text has to be the name of a place above, letter for letter, as AskedGrid.Lacks looks for a
    /// cell called so. The third text helps without naming the place. Whoever changes who was where
    /// has to look at all three: "She has grey hair" fits the playground because Grandma was there.
    /// </summary>
    public Node V4() => AskedGrids.Of(new C8_L01_V4(), Place.Street, "Yesterday we were all in town. Where was everybody?",
        [
            new("station", "station", "Grandpa was at the station with his old suitcase.", Doing("grandpa", Pose.Carry, "🧳")),
            new("aquarium", Aquarium, "Pip was at the aquarium.", Doing("pip", Pose.Point)),
            new("stadium", "🏟️", "Bear was at the stadium.", Doing("bear", Pose.Shout)),
            new("library", "library", "Mouse was at the library. Shh!", Doing("mouse", Pose.Read)),
            new("market", "place Market", "Mum and Dad were at the market.", Doing("mum", Pose.ShakeHands, with: "dad")),
            new("museum", "🏛️", "Owl was at the museum.", Doing("owl", Pose.Think)),
            new("swimming pool", Pool, "Panda was at the swimming pool.", Doing("panda", Pose.Swim)),
            new("countryside", Countryside, "Rabbit and Snail were in the countryside.", Doing("rabbit", Pose.Hug, with: "snail")),
            new("cinema", "cinema", "Zarir was at the cinema.", Doing("zarir", Pose.Eat, "🍿")),
            new("school", "🏫", "Jun was at school.", Doing("jun", Pose.Write)),
            new("playground", "🛝", "Grandma was at the playground!", Doing("grandma", Pose.Cheer)),
            new("bus stop", "🚏", "And Fox? He was at the bus stop, one minute late.", Doing("fox", Pose.Run)),
        ],
        ("Whee! She was on the slide, and her hat was in a tree.", "playground", "She has grey hair."),
        ("There were trains all around him.", "station", "He had a suitcase."),
        ("Goal! He was louder than ten thousand people.", "stadium", "He's big and brown."),
        ("The fish were bigger than she was.", "aquarium", "She's small and yellow."),
        ("They were quiet, slow and happy in the grass.", "countryside", "No cars, only cows."),
        ("The popcorn was gone before the film.", "cinema", "Zarir was hungry."),
        ("Two big bags were full of apples and fish.", "market", "Two people were there."),
        ("\"Wait!\" But the doors were closed.", "bus stop", "It was Fox, of course."));

    /// <summary>
    /// What is in a pocket tells where its owner was. Six pockets share four places, so the
    /// aquarium and the countryside are right twice. An answer is written just like the Where of
    /// its place, with "at" or "in", because the buttons are named after that.
    /// </summary>
    public Node V5()
    {
        (string Line, Sprite[] Found, string Answer, string Right, string Wrong)[] pockets =
        [
            ("A ticket with a shark! Where was Fox?", ["🎟️", "🦈"], "at the aquarium", "Yes, and the shark was hungry, too.", "Look: a shark!"),
            ("Hay, and a feather from a hen.", ["🌾", "🪶"], "in the countryside", "Yes, he was in the hay.", "Where do hens live?"),
            ("A whistle and a red flag.", ["whistle", "🚩"], "at the stadium", "Yes, the match was great.", "Who needs a whistle?"),
            ("Two warm slippers! They were never outside.", ["slippers"], "at home", "Yes, we were at home in our socks.", "Slippers don't like rain."),
            ("A photo: Fox and a penguin behind glass.", [Doing("fox", Pose.Wave), "🐧"], "at the aquarium", "Yes, they were good friends.", "The penguin can swim there."),
            ("An egg, and it's open. Hello, little chick!", ["🐣"], "in the countryside", "Yes, and now he needs his mum.", "It's from a farm."),
        ];
        (string Where, Sprite Picture)[] places = [("at home", "🏠"), ("at the stadium", "🏟️"), ("in the countryside", Countryside), ("at the aquarium", Aquarium)];
        // The reply to a right answer comes before the one to a wrong one, in the table as in
        // AskAndReply. The wrong one gives a hint and leaves the place unsaid.
        var part = new C8_L01_V5
        {
            commonAnswer = true,
            problems =
            [
                .. pockets.Select(p => AskAndReply(p.Line, p.Answer, p.Right, p.Wrong)),
            ],
        };
        // The pockets lie on each other in the order of the problems, all hidden at first, so a
        // new pocket needs its row in the table and nothing here. Two things in a pocket are 340
        // apart and 320 wide, which fits into the seam's 810; three would not.
        return On(Place.Room, Scene(part,
            Group("friends", 0, 0, 0, 0, Host(holds: "🔍"), Friend("fox", 760, Pose.Stand, 1.05f).Feels(Feeling.Shy)),
            Later(Group("QuizPanel", 40, 210, 0, 0, pockets.Select(p => Later(Panel("pocket", 0, 0, 860, 420, "#E88A4A",
                [
                    Flat("seam", 0, 0, 810, 370, "#F7B27A", 40),
                    RightMark(860, 420),
                    .. SideBySide(p.Found.Length, 340).Zip(p.Found, (x, thing) => Big(thing, x, 0, 320)),
                ]))))),
            Later(Group("ButtonPanel", 20, -180, 0, 0, places.Select((place, i) =>
            {
                // Four places in rows of two. Steps of 530 and 156 leave 20 between buttons of 510
                // by 136, both across and down. A fifth place needs a larger count here, or there
                // is no position for it.
                var at = InRows(4, 2, 530, 156).ElementAt(i);
                // Where is the button's name, by which it is the answer, and also its text. The
                // picture ends at -129 and the text begins at -120; it may go on to 240, with the
                // button's edge at 255. A longer phrase has to fit into those 360.
                return Panel(place.Where, at.X, at.Y, 510, 136, Color.White,
                    RightMark(510, 136),
                    Pic(place.Picture, -185, 0, 112),
                    Text(place.Where, 41, 60, 0, 360, weight: 800),
                    WrongSign(110)).Calls(part.OnButtonClick);
            })))));
    }

    public Node V6() => Song("pip",
        ("Where were you yesterday? Where were you, my friend?",
            Page(Place.River, Friend("pip", -520, Pose.Sing, 1.3f), Friend("fox", 560, Pose.Listen, 1.15f))),
        ("I was in the countryside, where the long roads end.",
            Page(Place.Farm, Pic("🐄", -520, -130, 460), Friend("fox", 0, Pose.Dance, 1.2f), Pic("🐄", 540, -130, 460))),
        ("Where were you two yesterday? Were you in the sun?",
            Page(Place.River, Friend("pip", -560, Pose.Sing, 1.3f), Friend("bear", 280, Pose.Listen, 1.1f), Friend("panda", 650, Pose.Listen, 1.1f))),
        ("We were at the stadium, and everybody won!",
            Page(Place.Park,
                Pic("🏟️", 0, 230, 820),
                Friend("bear", -620, Pose.Hold, 1.05f, holds: "🏆"),
                Friend("panda", -220, Pose.Hold, 1.05f, holds: "🏆"),
                Friend("pip", 180, Pose.Hold, 1.15f, holds: "🏆"),
                Friend("fox", 580, Pose.Hold, 1.05f, holds: "🏆"))));

    /// <summary>
    /// The same facts are written twice: in the lines that are heard, and as Who and When in the
    /// table of places. When is the number of the line, so Pip at the stadium is "2" because the
    /// second line says so. Each line tells of two places, and each friend is in two of them. If a
    /// line changes, its two rows have to follow.
    /// </summary>
    public Node V7()
    {
        (string Line, Sprite Button, Mood Mood)[] times =
        [
            ("In the morning Pip was at the library. Bear was at the market.", "🌅", Mood.Day),
            ("At three o'clock Pip was at the stadium. Mouse was in the countryside.", "☀️", Mood.Evening),
            ("In the evening Mouse was at the cinema. Bear was at the aquarium.", "🌙", Mood.Night),
        ];
        (string Name, Sprite Picture, string Who, string When)[] places =
        [
            ("library", "library", "pip", "1"),
            ("aquarium", Aquarium, "bear", "3"),
            ("stadium", "🏟️", "pip", "2"),
            ("cinema", "cinema", "mouse", "3"),
            ("market", "place Market", "bear", "1"),
            ("countryside", Countryside, "mouse", "2"),
        ];
        // Three cards for six places, so each is needed twice. Both lists of cards below are made
        // in this order, and the names are those that Who uses.
        string[] friends = ["pip", "bear", "mouse"];
        // A question for each place, with an answer of three: friend, place and time, as in
        // "pip,library,1". The first alone has a line to say, as one task covers all six. Lines,
        // clips and backdrops are made from the same three times, so a number means the same time
        // in each of them.
        var part = new C8_L01_V7
        {
            contentList = [.. times.Select(t => t.Line)],
            clipList = Spoken(times.Select(t => t.Line)),
            highlightTrans = [.. times.Select(t => Later(Page(new Backdrop(Place.Street, t.Mood))))],
            problems = [.. places.Select((p, i) => i == 0 ? Ask("Tap one, two or three. Who was where?", $"{p.Who},{p.Name},{p.When}")
                : new Question { _answer = $"{p.Who},{p.Name},{p.When}" })],
            dragItems = [.. friends.Select(who => new Card { _identifier = who, _sprite = Doing(who, Pose.Stand) })],
            dragItemList = [.. friends.Select(who => DragCard(who, 210, 210, Doing(who, Pose.Stand)))],
        };
        // Panels are called like the places, which is the middle of an answer. This has to come
        // before the scene, which takes its places from the part. Steps of 440 and 300 leave 30
        // and 24 between panels of 410 by 276.
        PlacesFor(part, [.. places.Zip(InRows(6, 3, 440, 300, 190, 165), (p, at) => Panel(p.Name, at.X, at.Y, 410, 276, Color.White,
            Pic(p.Picture, 0, 24, 210),
            Text(p.Name, 42, 0, -108, 390, weight: 800),
            AskedGrids.Met(p.Picture, Doing(p.Who, Pose.Cheer), 410, 276)))]);
        // The backdrops for the times come first, so that everything else stands in front of them.
        // Buttons are called "1" to "3", the last of an answer's three. The yellow frame goes 12
        // beyond its button on each side and isn't touchable, so a tap reaches the button beneath.
        // The cards have the same middle as the places, x 190.
        return On(Place.Street, Scene(part,
            Group("times", 0, 0, 0, 0, part.highlightTrans),
            Group("ButtonPanel", -720, 60, 0, 0, times.Select((t, i) => Panel($"{i + 1}", 0, 210 - i * 210, 250, 180, Color.White,
                Later("select", Group("", 0, 0, 274, 204, new Shape { Color = Color.Clear, Radius = 56, Border = 16, BorderColor = Color.Yellow, Touchable = false })),
                Pic(t.Button, 44, 0, 130),
                Text($"{i + 1}", 100, -70, 0, 90, weight: 800)).Calls(part.OnButtonClick))),
            Group("places", 0, 0, 0, 0, part.slotItemList),
            Group("cards", 190, -245, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i - 1) * 330, 0)))));
    }

    /// <summary>
    /// Before and Answer make one sentence around the gap, and Before brings the little words with
    /// it: "She was in the" for the countryside, but "She was at" for home, without "the".
    /// </summary>
    public Node V8()
    {
        (Sprite[] Seen, string Line, string Before, string Answer)[] asked =
        [
            ([Doing("jun", Pose.Wave), "🐬"], "Jun and a dolphin, nose to nose.", "He was at the", "aquarium"),
            ([Doing("bear", Pose.Shout), "🚩"], "Bear has a red flag and no voice.", "He was at the", "stadium"),
            ([Doing("mouse", Pose.Head), "📕"], "Mouse has a book on her head.", "She was at the", "library"),
            ([Doing("rabbit", Pose.Stand), "rubber-boots"], "Rabbit's boots are full of mud.", "She was in the", "countryside"),
            ([Doing("grandpa", Pose.Wave), "🚂"], "Grandpa waves to a train.", "He was at the", "station"),
            ([Doing("mum", Pose.Carry, "🥚"), "🐟"], "Mum carries twelve eggs and a fish.", "She was at the", "market"),
            ([Doing("zarir", Pose.Ears), "🍿"], "Zarir has popcorn in his ears.", "He was at the", "cinema"),
            ([Doing("grandma", Pose.Cheer), "🛝"], "Grandma comes down the slide.", "She was at the", "playground"),
            ([Doing("owl", Pose.Think), "🏺"], "Owl and a very old vase.", "She was at the", "museum"),
            ([Doing("snail", Pose.Sleep), "🛏️"], "Snail was in bed all day.", "She was at", "home"),
        ];
        // The first bank holds the answers to the first five questions, the second those to the
        // last five. A question may change places within its half, but not leave it without its
        // word.
        string[][] banks =
        [
            ["library", "countryside", "aquarium", "station", "stadium"],
            ["museum", "market", "home", "cinema", "playground"],
        ];
        // Both banks in one row, so that the cards 0 to 4 are the first bank and 5 to 9 the
        // second. Bank counts on this when it takes its five.
        string[] words = [.. banks.SelectMany(b => b)];
        // The answer "aquarium,gap" means that this card belongs in that place, and "gap" is the
        // name given to the one place below. What is written and spoken for a card is just its
        // word.
        var part = new C8_L01_V8
        {
            dragMode = ITemDragDropMode.ReturntoOriginalPos,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},gap"))],
            dragItems = [.. words.Select(w => new Card { _identifier = w, _rightdescription = w, _rightaudio = Spoken(w) })],
            dragItemList = [.. words.Select(w => DragCard(w, 300, 116, longest: 11))],
        };
        // One gap serves all ten questions. It begins at x 110, 20 after the room for the half
        // sentence ends, and is as high as a card, 116. The hidden "right" word in each question
        // has the same middle, (300, 65), so the three have to be moved together.
        PlacesFor(part, Gap("gap", 380, 116).At(300, 65));
        // Five cards in a row, from -644 to 644 around the middle of the sign, x 60. Steps of 322
        // leave 22 between cards that are 300 wide. Both banks lie in the same place, which is why
        // the second is hidden at first.
        Node Bank(string name, int first) => Group(name, 60, -95, 0, 0,
            part.dragItemList.Skip(first).Take(5).Select((card, i) => Home(card, (i - 2) * 322, 0)));
        // The sign comes first and lies behind everything, then the gap, then the questions, so a
        // "right" word is written over the gap. The questions are in the order of the problems.
        // Their pictures are moved by 60, because the group stands at 0 but the sign's middle is
        // at 60.
        return WithCounter(On(Place.Station, Scene(part,
            Panel("sign", 60, 200, 1060, 430, "#2F5D8C", Flat("board", 0, 0, 1010, 380, "#EAF4FF", 30)),
            part.slotItemList[0],
            Group("QuizPanel", 0, 0, 0, 0, asked.Select(a => Later(Group("question", 0, 0, 0, 0,
            [
                .. SideBySide(a.Seen.Length, 320).Zip(a.Seen, (x, thing) => Big(thing, 60 + x, 260, 240)),
                Text(a.Before, 66, -190, 65, 560, weight: 800),
                Later("right", Text(a.Answer, 56, 300, 65, 370, weight: 800)),
            ])))),
            Bank("ButtonPanel", 0),
            Later(Bank("ButtonPanel1", 5)))), part, Grows.Train);
    }
}
