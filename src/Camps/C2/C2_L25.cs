/*
 * Builds the scenes of a test in which children tap the right picture or drag a thing to its
 * place. V0 puts the parts in order, and a part's method makes its questions from a local table
 * whose row order is the order of the questions. The tap questions hand LooksOn a spoken line, the
 * name of the right answer and a view; Train and Weigh set up a part object first and then call
 * Brings on it. Progress such as clothes worn or fruit eaten is not stored but worked out from the
 * question number, so moving a row changes the scenes after it. Timings in seconds tie
 * neighbouring animations together and have to be changed together.
 */
namespace Kestova.Camps;

/// <summary>The test of camp 2: by train to Fox, by his new car into the sea, and soup for everybody in the evening.</summary>
public sealed partial class C2_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 2 test", "🏆");

    public override string[] Hosts => ["pip", "fox"];

    /// <summary>
    /// The parts are passed as methods, not as finished nodes, so a part's scene is built when Test
    /// calls its method. The order here is the order in the test. Both endings name a speaker with
    /// a feeling, then the line, then the view.
    /// </summary>
    public Node V0() => Test(
            Dressing,
            Train,
            Weigh,
            SmallLetters,
            Rooms,
            Fruit,
            Weather,
            Shapes,
            Catching,
            Numbers,
            Soup,
            Pets,
            Spelling)
        .Ends(
            ("pip tired", "Thank you, friends! Good night!", View(Place.Hills, Mood.Night, 1.35f, 0, 150,
                Stretched("scenery/tracks", 0, -305, 1920, 120),
                Wagon("#FFB23D", Friend("pip", 0, Pose.Wave, 1.4f, -130).InAHole().Meant().Feels(Feeling.Tired)).At(-430, 0),
                Wagon("#F2647A", Friend("panda", 0, Pose.Stand, 1.3f, -130).InAHole().Meant().Feels(Feeling.Asleep)).At(430, 0))),
            // The soup is his alone.
            ("bear happy", "And this is all for me!", View(Place.Kitchen, Mood.Night, 1.4f, 0, 60,
                Pic("scenery/open pot", 0, -190, 1300),
                Friend("bear", 0, Pose.Cheer, 1.5f, -480).Feels(Feeling.Yummy).Bobs(0, 60, .2f),
                Pic("scenery/open pot front", 0, -190, 1300))));

    // A pair, as red as those that Pip wears.
    static readonly Sprite Boots = Dyed("rubber-boots", "#F2475F");

    // Whatever is found is put on, so that Pip gets warmer on the way to the train.
    static Node Dressing()
    {
        (string Name, string Line, Place There, Clothes Worn, Sprite Right, Sprite[] Others)[] asked =
        [
            ("scarf", "I have a red scarf. Which one is it?", Place.Farm, Clothes.Scarf, "🧣", [Dyed("🧣", "#3D9BFF"), Dyed("🧣", "#FFC93C")]),
            ("gloves", "My hands are cold! Find my gloves.", Place.River, Clothes.Gloves, "🧤", ["🧦", "👒"]),
            ("cap", "I have a blue cap. Which one is it?", Place.Snow, 0, "🧢", [Dyed("🧢", "#FFC93C"), Dyed("🧢", "#F2504B")]),
            ("boots", "I want my boots. Where are they?", Place.Park, Clothes.Boots, Boots, ["👟", "slippers"]),
            ("coat", "It's cold! Find my coat.", Place.Street, Clothes.Coat, "🧥", ["👗", "🩳"]),
        ];
        // The index number decides what Pip wears already, which side he stands on and where the
        // right thing lies, so the rows can't be reordered without changing the story.
        return new TestOneTapPart2().LooksOn([.. asked.Select((ask, number) =>
        {
            // Adds up the clothes of the rows before this one and leaves out the present one. At
            // the boots (number 3) that is scarf and gloves; the cap counts as 0 because it is no
            // Clothes value and is put on as a picture instead.
            var worn = asked[..number].Aggregate(default(Clothes), (all, a) => all | a.Worn);
            // Mirrors the scene from question to question: with 1 Pip is at -560 and the things at
            // -70, 320 and 710, with -1 he is at 560 and they are at 70, -320 and -710.
            var side = number % 2 == 0 ? 1 : -1;
            // The cap is row 2, so Pip has it on from number 3. Moving that row means changing the
            // 2 here as well.
            Node Pip(Pose pose) => Friend("pip", -560 * side, pose, 1.6f, -440, wears: number > 2 ? "🧢" : null).Wears(worn);
            // Cold Pip is kept in a variable because the same node has to stand in the view and be
            // named in Instead when the right thing is found. Two calls of Pip would make two
            // different nodes.
            var (cold, warmer) = (Pip(Pose.Shoulders).Feels(Feeling.Worried), Pip(Pose.Cheer).Feels(Feeling.Happy));
            // Clothes hang, penguins have found the caps, all else lies on a bench.
            var (y, lie) = ask.Name switch
            {
                "scarf" or "coat" => (135f, Cord("#8A5A3C", 10, new(-960, 400), new(320, 268), new(960, 330))),
                "cap" => (100, AsOne()),
                _ => (10, AsOne(Plank(320 * side, -190, 1240, 70), Plank(-130 * side, -290, 70, 150), Plank(770 * side, -290, 70, 150))),
            };
            // Zip ends with the shorter list, so a row needs exactly two others beside the right
            // thing to fill the three places. A fourth thing would be dropped without an error,
            // and it could be the right one.
            var answers = Among(ask.Right, number + 1, ask.Others).Zip(new[] { -70f, 320, 710 }, (thing, at) =>
            {
                var x = at * side;
                // This is a function so that each use gets its own node. For the caps the thing is
                // worn by a penguin. The trainers are drawn 78 lower, at 10 - 78 = -68, while
                // their tap area stays at y.
                Node Lies() => ask.Name == "cap" ? Friend("🐧", x, Pose.Stand, 1.35f, -400, wears: thing) : Pic(thing, x, thing.Name == "👟" ? y - 78 : y, 390);
                // The right thing is known by its Sprite and not by its name, since a dyed scarf
                // is still a scarf. The found thing flies to Pip in .4 seconds, vanishes at .4,
                // and the clothes come on at .4, so these three numbers belong together. Both
                // wrong things share the name "other", which must not be the name of a row.
                return thing.Equals(ask.Right)
                    ? Spot(ask.Name, x, y, 370, 370, Lies(), ask.Name == "cap" ? Friend("🐧", x, Pose.Cheer, 1.35f, -400) : AsOne(),
                        new Instead { of = cold }, ask.Worn == 0 ? warmer.Wears("🧢", .4f) : warmer.Wears(worn | ask.Worn, .4f), Pic(thing, x, y, 390).Moves(-560 * side, -60, 0, .4f).Leaves(.4f))
                    : Spot("other", x, y, 370, 370, Lies());
            });
            // The second value has to be the name given to the right Spot. What comes later in the
            // view lies in front: the bench or cord first, then Pip, then the things.
            return (ask.Line, ask.Name, View(ask.There, Mood.Snow, 1.3f, 0, 60,
            [
                lie,
                cold,
                .. answers,
            ]));
        })])
        .Opens(
            ("fox happy", "Hello, Pip! Come to my house!", Page(Place.LivingRoom, Friend("fox", 0, Pose.Phone, 1.6f, -520))),
            ("pip surprised", "OK, Fox! But it's snowy, and I'm cold!", Page(Place.Snow, Mood.Snow,
                Friend("pip", -120, Pose.Phone, 1.6f, -520).Trembles(),
                Pic("⛄", 560, -70, 620))));
    }

    /// <summary>
    /// Gives the spoken sentence, as in "Put the cap on the train.", together with the thing and
    /// the area where it may be dropped: x, y, width and height. What happens then is added by the
    /// caller using "with".
    /// </summary>
    static Bring ToThe(string place, (string Name, Sprite Picture) thing, (float, float, float, float) at) => new($"Put the {thing.Name} {place}.", thing.Name, thing.Picture, at);

    // Each wagon stops at another place on the way from the snow to the sea, and rolls on with whoever has got something.
    static Node Train()
    {
        // The common height from which the riders are placed. The number added to it differs from
        // friend to friend and goes with their size and pose, so a new rider needs a number of its
        // own.
        const float floor = -200;
        // The part is made first because its _relatedParent must be filled with the wagons before
        // the same group is handed to Brings.
        var part = new C2_L25_V2 { isRelated = true };
        (string Name, Sprite Picture, float X, Color Wagon, Node There, Color Platform, Node Waits, Node Uses)[] halts =
        [
            ("cap", "🧢", 330, "#3D9BFF", There(new(Place.Hills, Mood.Snow), "fir snow", -640, 880), "#F2F7FF",
                Friend("bear", 0, Pose.Beckon, 1.3f, floor + 50).InAHole().Meant(), Friend("bear", 0, Pose.Cheer, 1.3f, floor + 50, wears: "🧢").InAHole().Meant()),
            ("boots", Boots, -260, "#FFB23D", There(new(Place.Forest), "birch", 640, 980), "#C98E5C",
                Friend("mouse", 0, Pose.Beckon, 1.75f, floor + 110).InAHole(), AsOne(Friend("mouse", 0, Pose.Cheer, 1.6f, floor + 70).InAHole(), Pic(Boots, 10, 335, 230))),
            ("scarf", "🧣", 300, "#F2647A", There(new(Place.River, Mood.Rain), "reeds", -660, 700), "#A9B3C9",
                Friend("panda", 0, Pose.Beckon, 1.3f, floor + 80).InAHole().Meant().Trembles(), Friend("panda", 0, Pose.Cheer, 1.3f, floor + 80).InAHole().Meant().Wears(Clothes.Scarf)),
            ("ball", "⚽", -40, "#57C568", There(new(Place.Farm, Mood.Evening), "barn", 690, 900), "#E0A56B",
                Friend("rabbit", 0, Pose.Beckon, 1.3f, floor).InAHole(), AsOne(Friend("rabbit", 0, Pose.Cheer, 1.3f, floor).InAHole(), Pic("⚽", -330, 120, 270).Bobs(0, 170, .1f).Bobs(0, 170, .8f))),
            ("soup", "🍲", 260, "#9B6BE0", There(new(Place.Beach, Mood.Evening), "palm", -620, 980), "#F6DDA4",
                Friend("zarir", 0, Pose.Beg, 1.6f, floor).InAHole().Feels(Feeling.Hungry), AsOne(Friend("zarir", 60, Pose.Cheer, 1.6f, floor).InAHole().Feels(Feeling.Yummy), Pic("🍲", -260, 150, 330))),
        ];
        // Makes a new node on each call, since a halt needs its platform twice: once in the scene
        // and once as the copy that covers the change while the wagon rolls off.
        Node Platform(int i) => AsOne(Box(0, -510, 1980, 400, 0, halts[i].Platform, halts[i].Platform.Darker(.2f)), Box(0, -318, 1980, 26, 0, "#FFD56A"));
        // The wagons are children in the order of the halts. The first comes after .1 seconds; the
        // others start at 2.2 - .6 = 1.6 and stand still at 2.2, just when the one before them is
        // gone. The wagon for the boots rolls from 1640 to -260.
        part._relatedParent = Group("train", 0, 0, 0, 0, halts.Select((halt, i) => Later(
            Wagon(halt.Wagon, halt.Waits).At(halt.X + 1900, 0).Moves(halt.X, 0, i == 0 ? .1f : Rolls - .6f, .6f))));
        // Landscapes, wagons, platforms and tasks run over the same table, so index i means the
        // same halt in all four. After a right answer the wagon with the glad friend takes the
        // place at halt.X and rolls out to -1900 between 1.6 and 2.2 seconds, the same time in
        // which the next one rolls in. The copy of the platform goes away at Rolls.
        return part.Brings(Place.Hills,
                [AsOne(new LiesReadyAgain()), WithEachQuestion(halts.Select(halt => halt.There)), part._relatedParent, WithEachQuestion(halts.Select((_, i) => Platform(i)))],
                260, SideBySide(halts.Length, 345).Select(x => new Vector2(x, -275)),
                [.. halts.Select((halt, i) => ToThe("on the train", (halt.Name, halt.Picture), (halt.X, 120, 900, 620)) with { Happens = [Wagon(halt.Wagon, halt.Uses).At(halt.X, 0).Moves(-1900, 0, Rolls - .6f, .6f), Platform(i).Leaves(Rolls)] })])
            .Opens(("pip happy", "All aboard! Let's pack the train.", Page(Place.Station,
                Pic("🚂", 330, -40, 860).Moves(250, -40, .1f, 1.5f),
                Friend("pip", -560, Pose.Cheer, 1.4f, -430, wears: "🧢").Wears(Clothes.Coat | Clothes.Scarf | Clothes.Boots | Clothes.Gloves))));

        // The height is worked out from the size, so that the lower edge stays at -230 however big
        // the picture is: the fir of 880 has its middle at 440 - 230 = 210, and 210 - 440 is -230
        // again. The tracks come last and lie in front.
        static Node There(Backdrop place, string near, float x, float size) => AsOne(Landscape(place, 1.35f, 0, 150), Near(near, x, size / 2 - 230, size), Stretched("scenery/tracks", 0, -305, 1920, 120));
    }

    // Whoever is in it stands at its middle.
    static Node Wagon(Color color, Node who) => AsOne(who, Stretched(Dyed("wagon", color), 0, -150, 900, 590));

    // It gets late over five questions.
    static readonly Mood[] hours = [Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night];

    // So long after a right answer the next wagon comes.
    const float Rolls = 2.2f;

    // Who is too heavy for the train?
    static Node Weigh()
    {
        // The animals stand on the scales at middle and plate. After back seconds the one on the
        // scales leaves and the one at home appears, so that it is not seen in both places.
        const float middle = 0, plate = 90, back = 2.3f;
        // The weights are matched to the animals by index: octopus 15, turtle 12, crab 11, fish
        // 18, rabbit 13. Whoever adds or moves an animal has to do the same here, since the sign
        // at its home reads m_WeighList[i].
        var part = new C2_L25_V3 { isRelated = true, m_WeighList = ["15 kg", "12 kg", "11 kg", "18 kg", "13 kg"] };
        // Where each of them has waited, and how it looks with its feet there.
        (string Name, Sprite Picture, Vector2 Home, Func<float, float, float, Node> Glad)[] animals =
        [
            ("octopus", "🐙", new(-640, 130), (x, y, size) => Friend("🐙", x, Pose.Cheer, 1.1f * size, y - 40 * size)),
            ("turtle", "🐢", new(-450, -190), (x, y, size) => Friend("🐢", x, Pose.Cheer, .8f * size, y)),
            ("crab", "🦀", new(-745, -190), (x, y, size) => Friend("🦀", x, Pose.Cheer, 1.1f * size, y - 10 * size)),
            ("fish", "goldfish-bowl", new(640, 130), (x, y, size) => AsOne(Pic("goldfish-bowl", x, y + 150 * size, 340 * size).Wobbles(12, .1f).Wobbles(12, .7f), Pic("💦", x + 230 * size, y + 270 * size, 190 * size))),
            ("rabbit", "🐇", new(520, -190), (x, y, size) => Friend("🐇", x, Pose.Cheer, .95f * size, y)),
        ];
        // The scales stand 200 below the height of the animals, at 90 - 200 = -110. If one of the
        // two is changed alone, they float above the plate or sink into it.
        var scales = BeachScales("0 kg", middle, plate - 200);
        // The part gets the very label that belongs to these scales, so the node in scales must
        // also be the one put into the scene below.
        part.m_WeighTxt = scales["reading"].Get<Label>();
        // What lies on the scales after each question: nothing, or its animal. Then that is back where it was, with its weight.
        part._relatedParent = Group("on the scales", 0, 0, 0, 0,
            animals.Select(a => a.Glad(middle, plate, 1).Leaves(back)).Prepend(AsOne()).Select(animal => Later(Group("plate", 0, 0, 0, 0, Group("place", 0, 0, 0, 0, Later(animal))))));
        // The starting places are given in an order of their own: crab, octopus, fish, turtle,
        // rabbit. What appears afterwards goes by the animal's own Home: the octopus comes back at
        // .66 of its size, at 130 - 110 - 40 * .66 = -6.4, with its weight on a sign at 130 - 160
        // = -30.
        return part.Brings(Place.Beach,
                [
                    AsOne(new LiesReadyAgain()),
                    WithEachQuestion(hours.Select(hour => Landscape(new(Place.Beach, hour), 1.4f, 0, 90))),
                    // Two of them sit on stones in the sea.
                    Pic("🪨", -640, -80, 500), Pic("🪨", 640, -80, 500), scales, part._relatedParent,
                ],
                320, [animals[2].Home, animals[0].Home, animals[3].Home, animals[1].Home, animals[4].Home],
                [.. animals.Select((a, i) => new Bring($"How heavy is the {a.Name}? Put it on the scales.", a.Name, a.Picture, (middle, 60, 720, 760), AsOne(
                    a.Glad(a.Home.X, a.Home.Y - 110, .66f),
                    Panel("weight", a.Home.X, a.Home.Y - 160, 200, 80, "#3B5580", Text(part.m_WeighList[i], 58, 0, 2, 210, 78, "#8DF0B0", weight: 800))).Appears(back)))])
            .Opens(("bear worried", "Oh no, I'm too heavy! Who wants to come with us?", Page(Place.Beach,
                BeachScales("90 kg", 60, -190),
                Friend("bear", 60, Pose.SitOnTheGround, .9f, -30),
                Friend("pip", -620, Pose.Laugh, 1.2f))));
    }

    // Who has no ticket travels in a suitcase, and the conductor finds one after the other.
    static Node SmallLetters()
    {
        (char Letter, Node Who, string Word, string Others)[] friends =
        [
            ('b', Friend("bear", 0, Pose.Cheer, 1, -140).InAHole(), "bear", "sat"),
            ('m', Friend("mouse", 0, Pose.Cheer, 1.2f, -150).InAHole(), "mouse", "fpb"),
            ('f', Friend("fox", 0, Pose.Cheer, 1, -150).InAHole(), "fox", "tms"),
            ('s', Friend("🐌", 0, Pose.Cheer, .9f, -60), "snail", "bhp"),
            ('p', Friend("panda", 0, Pose.Cheer, 1, -140).InAHole(), "panda", "maf"),
        ];
        // A question has four letters, the right one and three others, so four colours are just
        // enough to make its suitcases differ. A fifth letter would repeat a colour.
        Color[] cases = ["#3D9BFF", "#F2647A", "#57C568", "#FFB23D"];
        // The result is kept in group because its texts are changed below, before the opening is
        // added.
        var group = new TestOneTapPart2().LooksOn([.. friends.Select((friend, number) =>
        {
            // She looks on the platform and in the train, and comes from the other side each time.
            var side = number % 2 == 0 ? 1 : -1;
            Node Owl(Pose does) => Friend("owl", -700 * side, does, 1.45f, -450, wears: "peaked-cap");
            // The view and the Instead below must mean the same owl, so she is made once and kept.
            var owl = Owl(Pose.Listen);
            // The question for the bear is "b, b, bear. Which letter is it?" and its answer "b",
            // which is also the name of the right suitcase. The view gets closer from 1.2 to 1.6
            // and moves from -120 to 120. A sixth friend would run past the end of hours, which
            // has five entries.
            return ($"{friend.Letter}, {friend.Letter}, {friend.Word}. Which letter is it?", $"{friend.Letter}", View(new(side > 0 ? Place.Station : Place.Bus, hours[number]), 1.2f + number * .1f, number * 60 - 120, 60,
            [
                owl,
                .. Among(friend.Letter, number, friend.Others.ToArray()).Select((letter, i) =>
                {
                    // Four places 320 apart, pushed away from the owl: with her at -700 they are
                    // -215, 105, 425 and 745, with her at 700 they are -745, -425, -105 and 215.
                    var x = -480 + i * 320 + 265 * side;
                    // Built by a function because the right suitcase is needed twice, once closed
                    // and once wobbling after the tap. Adding number shifts the colours, so
                    // neither the case nor the colour of the letter gives the answer away from one
                    // question to the next.
                    Node Case() => AsOne(Pic(Dyed("🧳", cases[(i + number) % 4]), x, Feet + 190, 400), Oval(x, Feet + 165, 220, 220, "#FFFFFF", "#E6EDF6"), Text($"{letter}", 190, x, Feet + 180, 220, 220, Strong[(i + number) % 5].Darker(.2f), weight: 800));
                    // The friend in the table stands at x 0 and serves as a pattern: a copy is put
                    // at the suitcase, 130 too low, and rises in .3 seconds. It comes before the
                    // wobbling case in the list, so it rises from behind it. A wrong letter gets
                    // an empty list and nothing happens in the scene.
                    return Spot($"{letter}", x, Feet + 190, 310, 400, Case(), letter == friend.Letter
                        ? [friend.Who.Copy().At(x, friend.Who.Position.Y - 130).Moves(x, friend.Who.Position.Y, .1f, .3f).Sounds("fx:bounce", .1f), Case().Wobbles(8, .1f), new Instead { of = owl }, Owl(Pose.Head).Feels(Feeling.Surprised)] : []);
                }),
            ]));
        })]);
        // Who reads along would find the answer in the line.
        var part = group.Get<TestPart>()!;
        // This has to come after LooksOn, because it replaces texts that are there by then. The
        // list keeps its length, one text for each question.
        part.contentList = [.. part.contentList.Select(_ => "Listen! Which letter is it?")];
        return group.Opens(("owl surprised", "Who is in the suitcase? Listen to the first sound.", View(Place.Station, 1.5f, 0, 60,
            Friend("owl", -420, Pose.Listen, 1.9f, -600, wears: "peaked-cap").FacingRight(),
            Pic("🧳", 380, -130, 700).Wobbles(7, .3f).Wobbles(7, 1.2f).Wobbles(7, 2.1f))));
    }

    // Fox's house has walls of glass.
    static Node Rooms()
    {
        // The rooms are functions because each is built twice, empty for the window and with its
        // people for the moment it is found. The people follow the furniture in the list and so
        // are in front of it.
        static Node Kitchen(params Node[] who) => Page(Place.Kitchen, who);
        // The sleeping bear does not use this one. His scene is made with Page and
        // Bare(Furnishing.Bed), so the wooden bed is not added to it.
        static Node Bedroom(params Node[] who) => Page(Place.Bedroom, [Pic("scenery/wooden bed", 0, -170, 1300), .. who]);
        static Node Bathroom(params Node[] who) => Page(Place.Bathroom, [Pic("scenery/washbasin", 0, -90, 800), .. who]);
        static Node LivingRoom(params Node[] who) => Page(Place.LivingRoom, [Pic("scenery/sofa", 0, -150, 1250), .. who]);
        static Node Garden(params Node[] who) => Page(Place.Garden, [Pic("scenery/flowers", -480, -230, 760), Pic("scenery/flowers", 420, -230, 760), .. who]);
        (string Name, string Question, Node Empty, Node Alive)[] rooms =
        [
            ("kitchen", "Mum is cooking. Where is she?", Kitchen(), Kitchen(Friend("mum", 60, Pose.Cook, 1.35f, -480), Pic("🍳", -420, 260, 330).Bobs(0, 110, .1f).Bobs(0, 110, .9f), Friend("mouse", 620, Pose.Cheer, 1.4f, -460))),
            ("bedroom", "I'm tired. Where is my bed?", Bedroom(), Page(Place.Bedroom, Friend("bear", -20, Pose.SleepInBed, 1.65f, -460)).Bare(Furnishing.Bed)),
            ("bathroom", "Brush your teeth! Where do you go?", Bathroom(), Bathroom(Friend("panda", 560, Pose.BrushTeeth, 1.4f, -480), Pic("🫧", -480, 200, 560))),
            ("living room", "Let's sit in the living room.", LivingRoom(), LivingRoom(Friend("fox", -270, Pose.Sit, 1.2f, -350), Friend("pip", 270, Pose.Sit, 1.2f, -350))),
            ("garden", "We have a garden with flowers. Find it.", Garden(), Garden(Friend("rabbit", 0, Pose.Jump, 1.25f, -460), Pic("🦋", 330, 330, 330))),
        ];
        // Four of them are lit in the night. One goes into the room that was found, and only there one sees who is in it.
        const float width = 790, height = 370;
        return new TestOneTapPart2().LooksOn([.. rooms.Select((room, question) =>
            {
                // The whole stage is seen while one goes in.
                var stage = Box(0, 0, 1900, 1000, 0, Color.Clear);
                // Shows the asked room and three others; the room two further on is left out,
                // counting round. For the bedroom (1) that is the living room (3), for the garden
                // (4) again the bedroom. With a sixth room there would be five windows, and the
                // fifth would lie on the third.
                int[] seen = [.. Among(question, question, [.. Enumerable.Range(0, rooms.Length).Where(i => i != question && i != (question + 2) % rooms.Length)])];
                return (room.Question, room.Name, View(Place.Garden, Mood.Night, 1.3f, 0, 60,
                [
                    Box(0, 10, 1680, 850, 26, "#D9806A", "#A8504F"),
                    Near("roses", -900, -330, 420).Lit("#8C94DC"), Near("roses", 900, -330, 420).Lit("#8C94DC"),
                    // The right one is the last, since it comes to lie over all others.
                    .. seen.Index().OrderBy(window => window.Item == question).Select(window =>
                    {
                        // The first number is the window's place in seen, taken before the
                        // sorting, and the second is the room. So the right window can be drawn
                        // last without moving to another place.
                        var (at, i) = window;
                        // Two columns at -410 and 410 and two rows at 207 and -189. Between
                        // windows of 790 by 370 that leaves 30 across and 26 up and down. Window 3
                        // comes to (410, -189).
                        var (x, y) = ((at % 2 - .5f) * 820, at < 2 ? 207 : -189);
                        // The right window looks like the others until it is tapped, since they
                        // are all framed from the empty rooms.
                        var closed = Framed(rooms[i].Empty, x, y, width, height);
                        // The photo starts exactly over its window and moves to the middle while
                        // it grows by 1990 / 790, about 2.5, so that it fills the stage after half
                        // a second. The width is a float, so nothing is cut off in the division.
                        return i == question ? Spot(room.Name, x, y, width, height, closed, stage, Photo(room.Alive, x, y, width).Moves(0, 0, 0, .5f).Grows(1990 / width, 0, .5f))
                            : Spot(rooms[i].Name, x, y, width, height, closed);
                    }),
                ]));
            })])
            .AskedBy("pip", "bear tired", "panda", "fox happy", "rabbit")
            .Opens(("fox happy", "There you are! Come in!", Page(Place.Garden,
                Near("open cottage", 330, 190, 1300),
                Friend("fox", 330, Pose.Wave, .85f, -440),
                Friend("pip", -330, Pose.Beckon, 1.3f, -440).FacingRight())));
    }

    // They buy fruit for Fox, and Bear eats it on the way home. With the little nut he is a ball.
    static Node Fruit()
    {
        (string Asks, string Line, string Fruit, Sprite Picture, (string, Sprite)[] Others, Backdrop There, Node On, float Top, Feeling Tastes)[] asked =
        [
            ("pip", "Do you like lemons, Bear? Tap the lemon.", "lemon", "🍋", [("peach", "🍑"), ("pear", "🍐")], new(Place.Market), Pic("scenery/table", 0, -300, 1130), -60, Feeling.Sour),
            ("bear", "I like peaches! Find one for me.", "peach", "🍑", [("nut", "🥜"), ("lemon", "🍋")], new(Place.Shop), AsOne(Plank(-540, -240, 50, 420), Plank(540, -240, 50, 420), Plank(0, -60, 1160, 50), Plank(0, -330, 1130, 50)), -35, Feeling.Yummy),
            // They travel like everybody else.
            ("rabbit", "Do you like pears, Bear? Tap the pear.", "pear", "🍐", [("mango", "🥭"), ("nut", "🥜")], new(Place.Bus), AsOne(SideBySide(3, 335).Select(x => Pic("scenery/bus seat", x, -110, 600))), -150, Feeling.Yummy),
            ("bear", "I want a mango, too. Which one is it?", "mango", "🥭", [("nut", "🥜"), ("pear", "🍐")], new(Place.Park, Mood.Evening), Pic("scenery/bench", 0, -150, 1130), -150, Feeling.Yummy),
            ("bear", "And now one little nut. Where is it?", "nut", "🥜", [("lemon", "🍋"), ("peach", "🍑")], new(Place.Kitchen, Mood.Night), Pic("scenery/table", 0, -300, 1130), -60, Feeling.Surprised),
        ];
        return new TestOneTapPart2().LooksOn([.. asked.Select((ask, number) =>
            {
                var side = number % 2 == 0 ? 1 : -1;
                // Bear gets rounder by .24 and comes 25 nearer to the fruit with each piece. After
                // two he stands at -550 on the left with a roundness of .48, after five the
                // roundness is 1.2.
                Node Bear(Pose pose, int eaten, Sprite? holds = null) => Friend("bear", (eaten * 25 - 600) * side, pose, 1.45f, -450, holds).Round(eaten * .24f);
                // When a question begins, he has eaten as many fruits as there were questions
                // before it. After a right answer he is drawn with one more, which is how the next
                // question finds him, so his size doesn't jump.
                var (hungry, ball) = (Bear(Pose.Beg, number).Feels(Feeling.Hungry), number == asked.Length - 1);
                // The answer must be spelled like the name of its fruit in the table, since that
                // name is compared and also given to the Spot.
                return (ask.Line, ask.Fruit, View(ask.There, 1.3f, number * 60 - 120, 60,
                [
                    AsOne(ask.On).At(350 * side, 0),
                    hungry,
                    .. Among((ask.Fruit, ask.Picture), number, ask.Others).Zip(SideBySide(3, 335), (f, at) =>
                    {
                        var (name, picture) = f;
                        // The nut is drawn smaller, but its tap area below stays as big as that of
                        // the other fruits, so it is no harder to hit.
                        var size = name == "nut" ? 260 : 370;
                        // Top is the surface the fruit lies on, and the middle is lifted by a part
                        // of its size: a lemon on the table is at -60 + 370 * .42 = 95.4, the nut
                        // at -60 + 260 * .33 = 25.8.
                        var (x, y) = (at + 350 * side, ask.Top + size * (name == "nut" ? .33f : .42f));
                        // The fruit flies to Bear in .35 seconds and is gone then, while the
                        // hungry Bear gives way to one who eats. After the last question he cheers
                        // with empty paws; the 5 there is the number of rows and must grow with
                        // the table.
                        return Spot(name, x, y, 330, 370, Pic(picture, x, y, size),
                            name == ask.Fruit
                                ? [Pic(picture, x, y, size).Moves(-570 * side, 60, 0, .35f).Leaves(.35f), new Instead { of = hungry },
                                    ball ? Bear(Pose.Cheer, 5).Feels(ask.Tastes).Wobbles(7, .5f).Wobbles(7, 1.3f) : Bear(Pose.Eat, number + 1, picture).Feels(ask.Tastes)]
                                : []);
                    }),
                ]));
        })])
            .AskedBy([.. asked.Select(a => a.Asks)])
            .Opens(("fox surprised", "Oh! My fridge is empty. Let's buy some fruit!", View(Place.Kitchen, 1.3f, 0, 60,
                Fridge(380, -370).Sized(1.1f),
                Friend("fox", -300, Pose.Head, 1.5f, -540))));
    }
}
