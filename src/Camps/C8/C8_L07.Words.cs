/*
 * Builds three scenes for the same story: two in which a missing word is put into a sentence, and
 * one in which singers are fetched out of the snow into a house. V5 and V8 describe their
 * sentences as tuples and go through Board, which lets Written fill the part and return the nodes
 * before the scene is made. Written ties cards, answers and pictures together by the word itself
 * and by the sentence's index, so the lists must keep the same order. V7 does without Written and
 * fills its own part, pairing each singer with a window by index.
 */
namespace Kestova.Camps;

// Words that close a sentence under its picture, and singers who come in from the cold.
public sealed partial class C8_L07
{
    /// <summary>
    /// Every bracketed answer must be one of these, spelled exactly the same, because Written
    /// compares them with ==. The order is shared by the cards, their data, the later pictures and
    /// the words in the gap. The longest, "worked", has six letters, which is the figure given to
    /// DragCard, so a longer word needs that changed too.
    /// </summary>
    static readonly string[] words = ["slept", "gave", "worked", "lazy", "sang", "said"];

    // A picture fills the stage. With the word what it says happens: another picture takes its place.
    static Node[] Written(ThreeWords part, params IReadOnlyList<(string Line, string Others, Node Before, Node After)> asked)
    {
        var book = SentenceBook.Whole;
        // Three places, because each sentence offers three words: its answer and the two others in
        // its tuple.
        var (at, height) = book.Words(3);
        // Stored as an array since the answers are read by index for the offers and gone through
        // again for the problems and for each of the six words.
        var found = asked.Select(a => SentenceScenes.Found(a.Line)).ToArray();
        part.places = at;
        // The offer for a sentence is one string with spaces between the words, and Others is
        // split on spaces too, so a word on offer can't contain a space itself.
        part.offers = [.. asked.Select((a, i) => string.Join(' ', Among(found[i], i, a.Others.Split(' '))))];
        // The answer joins a card's identifier to the name of its target: the first sentence of V5
        // gives "worked,gap". The first half has to match Card._identifier and the second the name
        // of the gap group below, so rename them together.
        part.problems = [.. asked.Zip(found, (a, word) => Ask(SentenceScenes.Heard(a.Line), $"{word},gap"))];
        // They are written there already, and a subtitle would hide the words.
        foreach (var problem in part.problems) problem._questionText = "";
        // Data and node of a card stand at the same index in dragItems and dragItemList, since
        // both are made from words in order.
        part.dragItems = [.. words.Select(w => new Card { _identifier = w, _rightaudio = Spoken(w) })];
        part.dragItemList = [.. words.Select(w => DragCard(w, SentenceBook.WordWidth, height, longest: 6))];
        // This is the book's own Written, not a call back into this method. It gets only the
        // sentence and its first picture; the second picture is handled separately below.
        var (seen, lines) = book.Written([.. asked.Select(a => (a.Line, a.Before))]);
        // One group for each word, with a slot for every sentence: the second picture where the
        // word is the answer, an empty node elsewhere. The empty nodes keep slot and sentence
        // number equal. In V5 the group for "sang" has eight slots and pictures only at indexes 1
        // and 6. A picture whose answer is missing from words would end up in no group at all.
        Node[] after = [.. words.Select(word => Later(Turning(asked.Zip(found, (a, own) => own == word ? book.Picture(a.After) : AsOne()))))];
        // One gap goes from sentence to sentence.
        var width = lines[0]["gap"].Width;
        // The width comes from the first sentence, so asked must hold at least one, and that width
        // serves all the sentences. Inside, each word is a child named like its card, with a
        // Brings that points at that word's group of pictures. The zip relies on after having been
        // built from words in the same order.
        var gap = Group("gap", 0, 0, width, 104, [new Shape { Color = Color.Clear }, new LiesInTheLine { Lines = lines }, AsOne(), AsOne(),
            .. words.Zip(after, (word, then) => Later(word, AsOne(new Brings { what = then }, Text(word, SentenceBook.Letters, 0, 0, width + 40, color: Color.Green.Darker(.3f), weight: 800))))]);
        PlacesFor(part, gap);
        // Six cards share three home places through i % 3: "slept" and "lazy" start on the first,
        // "gave" and "sang" on the second, "worked" and "said" on the third. These are the same
        // nodes that part.dragItemList holds, not a second set.
        return [Turning(seen), .. after, Turning(lines), gap, Group("cards", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, at[i % 3].X, at[i % 3].Y)))];

        // Wraps each picture in Later and puts them under one TurnsWithQuestions. Callers must
        // pass one node per sentence in the order of asked, with an empty node where there is
        // nothing to show.
        static Node Turning(IEnumerable<Node> pictures) => new Node("pictures") { With = { new TurnsWithQuestions(), pictures.Select(Later) } }.Fill();
    }

    /// <summary>
    /// The argument written(part) is evaluated before Scene is called, so the part's lists are
    /// already filled when the scene takes it. T keeps the part's own type, which lets a caller
    /// fetch it from the scene again.
    /// </summary>
    static Node Board<T>(Place place, T part, Func<T, Node[]> written) where T : ThreeWords => On(place, Scene(part, written(part)));

    /// <summary>
    /// Seven cracks spread from one point in a fixed pattern, the same each time. The angles are 0,
    /// 65, 102, 167, 204, 269 and 306 degrees, as odd ones get 14 extra, and the lengths run 130,
    /// 175, 220 and start over.
    /// </summary>
    static Node Cracks(float x, float y) => AsOne(Enumerable.Range(0, 7).Select(i => (Turn: i * 51 + i % 2 * 14, Long: 130 + i % 3 * 45)).SelectMany(crack =>
    {
        // SinCos returns the sine first and expects radians. Despite its name, down is simply the
        // sine that gets added to y.
        var (down, across) = MathF.SinCos(crack.Turn * MathF.PI / 180);
        // A box is placed by its middle, so it moves out by half its length to leave its inner end
        // at (x, y). The first crack, 130 long at 0 degrees, has its middle at x + 65.
        return new[] { Scenic.Box(x + across * crack.Long / 2, y + down * crack.Long / 2, crack.Long, 11, 5, "#2F5878").Turned(crack.Turn) };
    }));

    /// <summary>
    /// Tulips stand 170 apart from x 20 and come .15 after one another: four of them are at 20,
    /// 190, 360 and 530. A count of zero gives none.
    /// </summary>
    static IEnumerable<Node> Planted(int count) => Enumerable.Range(0, count).Select(i => Pic("🌷", 20 + i * 170, -220, 240).Comes(i * .15f));

    /// <summary>
    /// Eight sentences use all six words, with "sang" and "slept" as the answer twice. What stays
    /// in a scene has the same position in both pictures, so that only the change shows: the mirror
    /// is at 330, 20 before and after, and the cracks at 330, 40 depend on it.
    /// </summary>
    public Node V5() => Board(Place.Theatre, new C8_L07_V5(), part => Written(part,
        ("The ant [worked] until it was dark.", "gave lazy",
            Page(Place.Garden, Ant(-260, Pose.Dig, 1.4f), Pic("☀️", 360, 300, 300).Floating()),
            Page(new Backdrop(Place.Garden, Mood.Night), [Ant(-420, Pose.Dig, 1.4f).Feels(Feeling.Tired), .. Planted(4)])),
        ("The cricket [sang] so high that the mirror cracked.", "gave lazy",
            Page(Place.Bathroom, Cricket(-260, Pose.Hold, 1.2f, "🧼"), Pic("🪞", 330, 20, 600)),
            Page(Place.Bathroom, Cricket(-260, Pose.Sing, 1.2f), Pic("🪞", 330, 20, 600), Cracks(330, 40))),
        ("It was a long book, and he [slept] on page two.", "gave said",
            Page(Place.Room, Cricket(-100, Pose.Read, 1.25f).Feels(Feeling.Tired)),
            Page(Place.Room, Cricket(-140, Pose.SleepInBed, 1.3f), Pic("📖", 400, 260, 330).Floating().Turns(20, .1f))),
        ("The ant [gave] Mouse a cake.", "slept lazy",
            Page(Place.Party, Ant(-380, Pose.Hold, 1.4f, "🎂"), Friend("mouse", 260, Pose.Stand, 1.4f).Feels(Feeling.Hungry)),
            Page(Place.Party, Ant(-380, Pose.Clap, 1.4f), Friend("mouse", 260, Pose.Hold, 1.4f, holds: "🎂").Feels(Feeling.Happy))),
        ("\"I have four kings,\" [said] the cricket.", "lazy slept",
            Page(Place.Circus, Cricket(-260, Pose.Mouth, 1.2f), Ant(330, Pose.Think, 1.3f), Pic("🃏", 40, -200, 260)),
            Page(Place.Circus, [Cricket(-100, Pose.Cheer, 1.1f), .. new[] { -700f, -430, 230, 470 }.Select((x, i) => Pic("🤴🏻", x, 200, 290).Floating().Comes(i * .2f))])),
        ("Bear was too [lazy] to move.", "sang gave",
            Page(Place.Meadow, Pic(Lazy, -100, -20, 860)),
            Page(Place.Meadow, Pic(Lazy, -100, -20, 860), Pic("🪺", -430, 330, 260).Floating().Comes(.1f), Pic("🐌", -900, -280, 230).Moves(500, -280, 0, 3))),
        ("The frogs [sang] all night long.", "gave lazy",
            Page(new Backdrop(Place.River, Mood.Night), SideBySide(3, 430).Select(x => Friend("🐾🐸", x - 150, Pose.Sit, 1.1f))),
            Page(new Backdrop(Place.River, Mood.Night), SideBySide(3, 430).SelectMany((x, i) => new[] { Friend("🐾🐸", x - 150, Pose.Cheer, 1.1f).Hops(i * .2f), Pic("🎶", x - 150, 300, 230).Floating().Comes(i * .2f) }))),
        ("Snail [slept] like a log.", "gave said",
            Page(Place.Bedroom, Friend("snail", -300, size: 2.2f).Feels(Feeling.Tired), Pic("🪵", 330, -230, 430).Turned(90)),
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("snail", -300, size: 2.2f).Feels(Feeling.Asleep), Pic("🪵", 330, -230, 430).Turned(90), Pic("💤", 130, 260, 260).Floating().Comes(.2f), Pic("💤", 400, 0, 200).Floating().Comes(.5f)))));

    // Everybody sings in a costume, and the ant's house has a warm window for each.
    public Node V7()
    {
        // Takes y before pose and size, whereas Friend takes it last, so mind the order when
        // changing one call into the other.
        static Node Singer(string who, float x, float y, Pose pose = Pose.Stand, float size = .72f) => Friend(who, x, pose, size, y).OnFace(Pic(Feelers, 0, 0, 0), -.6f, .55f);
        (string Line, string Name, string Who, Node? Waits)[] asked =
        [
            ("It's cold, and the singers are still outside. Bring them in!", "nobody", "", null),
            ("The cricket sang here a minute ago. Where is he?", "cricket", "fox", Cricket(0, Pose.Sing, .62f, y: -195)),
            ("The ladybird gave away her scarf.", "ladybird", "mouse", AsOne(Singer("mouse", -50, -195, Pose.Shoulders, .85f).Dressed("#E5383B", front: "🐞").Feels(Feeling.Worried), Pic("⛄", 120, -60, 290))),
            ("The bee slept on a snowball.", "bee", "jun", AsOne(Pill("snowball", 0, -90, 300, 220, Color.White), Friend("jun", 0, Pose.Sleep, .58f, -10).Dressed(front: "🐝").Meant())),
            ("\"I'm not lazy, I'm frozen,\" said the beetle.", "beetle", "panda",
                AsOne(Singer("panda", 0, -190, Pose.Wave, .6f).Dressed(front: "🪲").Feels(Feeling.Scared), Flat("ice", 0, -5, 290, 390, "#9AD6F570", 40), Flat("gleam", -105, 40, 24, 180, "#FFFFFFC0", 12))),
            ("The ant worked even in the snow.", "ant", "pip", Ant(0, Pose.Dig, .78f, y: -195)),
            ("And there's a butterfly with a woolly hat!", "butterfly", "mei", AsOne(Pic("🦋", 0, 10, 400), Friend("mei", 0, Pose.Wave, .62f, -195, wears: "woolly-hat"))),
        ];
        // The part has to exist before its items, because each item's tap is tied to this
        // instance's OnTappedItem.
        var part = new C8_L07_V7 { _rightAudio = Spoken("In you come!"), _wrongAudio = Spoken("Not yet!") };
        // The opening line has nobody waiting, so its _item stays null and it only has text and
        // sound. For the others, Name is the costume and names the group that is tapped, while Who
        // is the friend inside it: "ladybird" is the mouse.
        part.items = [.. asked.Select(a => new CatchItem
        {
            _text = a.Line,
            _audio = Spoken(a.Line),
            _item = a.Waits is null ? null : Group(a.Name, 0, 0, 300, 370, new Shape { Color = Color.Clear }, Group("image", 0, 0, 300, 370, a.Waits), Later("net", Pic("net", 0, 20, 420)), WrongSign(160)).Calls(part.OnTappedItem),
        })];
        // The unused first place stands for the opening line, so that windows and asked share
        // indexes: one plus six places for seven entries. Zip stops at the shorter list, so
        // another singer without another place would get no window.
        Vector2[] windows = [default, .. InRows(6, 2, 190, 190, 0, 0)];
        // Each singer gets a lit pane with the head of the friend in the costume. The opening line
        // gets an empty node to keep the indexes equal. Places are relative to the group at 730,
        // 40, while the dark panes in the scene add those numbers themselves; change both
        // together.
        part.shelter = Group("windows", 730, 40, 0, 0, asked.Zip(windows, (a, at) => Later(a.Waits is null ? AsOne() : AsOne(Scenic.Box(at.X, at.Y, 144, 144, 12, "#FFF1A8", "#FFCF5A"), Pic(Role.Of(a.Who).Head, at.X, at.Y, 132).Floating()))));
        // Needs the items and the shelter to be ready, since both are placed in it. Skip(1) leaves
        // out the opening line's place, so six dark windows are drawn. The paths for roof and snow
        // count y downwards: the roof's lower edge at -380 lies at 380, just under the top of the
        // house at 20 + 380 = 400.
        return On(Place.Snow, Scene(part,
        [
            View(new(Place.Snow, Mood.Evening | Mood.Snow), 1.3f, 0, 60),
            Scenic.Box(730, 20, 460, 760, 20, "#D99E68", "#A56C49"),
            Scenic.Cut("M 440 -380 L 730 -530 L 1020 -380 Z", 30, "#D94A4A", "#A92F3D"),
            Scenic.Cut("M 520 -410 L 730 -535 L 940 -410 Q 870 -418 820 -440 Q 770 -456 720 -440 Q 620 -418 520 -410 Z", 20, "#FFFFFF", "#DCEBFA"),
            .. windows.Skip(1).SelectMany(at => new[] { Scenic.Box(730 + at.X, 40 + at.Y, 168, 168, 18, "#FFF6E4", "#E8D2AE"), Scenic.Box(730 + at.X, 40 + at.Y, 144, 144, 12, "#43508F", "#2E3768") }),
            Pic("snowdrift", 730, -390, 760).Floating(),
            part.shelter,
            Group("singers", 0, 0, 0, 0, [new ThreeWait(), .. part.items.Select(i => i._item)]),
        ]));
    }

    public Node V8()
    {
        // The order decides where each guest goes: the first five are upstairs and the rest
        // downstairs. There is room for ten; an eleventh would land on the place of the sixth.
        string[] guests = ["pip", "fox", "mouse", "bear", "jun", "rabbit", "panda", "mei", "grandma", "owl"];
        // As in the sentences, so in right_clip: ten lines in the same order, with the bowls
        // fourth and the sleeping owl ninth. Change both lists together.
        var scene = Board(Place.Snow, new C8_L07_V8
        {
            right_clip = Spoken(
            [
                "They worked, and he sang to the corn.",
                "Their song had a hundred verses.",
                "He slept, and the wind was rude.",
                "She gave him two bowls.",
                "\"Come in,\" she said, \"and close the door.\"",
                "\"Tomorrow,\" he says. Or next year.",
                "They sang in the rain.",
                "She worked like an ant.",
                "An owl sleeps in the daytime.",
                "She gave them to her friends.",
            ]),
        }, part => Written(part,
            ("The next summer they both [worked] in the field.", "gave lazy",
                Page(Place.Farm, Ant(-480, Pose.Stand, 1.45f), Cricket(-30, Pose.Stand, 1.2f), Pic("🌽", 360, -130, 430)),
                Page(Place.Farm, Ant(-480, Pose.Carry, 1.45f, "🌽"), Cricket(-30, Pose.Carry, 1.2f, "🌽").Feels(Feeling.Effort), Pic("🌽", 330, -190, 320).Comes(.2f), Pic("🌽", 360, 0, 320).Floating().Comes(.5f))),
            ("In the evening they [sang] for the flowers.", "gave lazy",
                Page(new Backdrop(Place.Hills, Mood.Evening), Cricket(-330, Pose.Hold, 1.25f, "🎸"), Ant(100, Pose.Stand, 1.4f), Pic("🌷", 440, -200, 300)),
                Page(new Backdrop(Place.Hills, Mood.Evening), Cricket(-330, Pose.PlayTheGuitar, 1.25f), Ant(100, Pose.Sing, 1.4f), Pic("🌷", 440, -200, 300).Hops())),
            ("In autumn he [slept] under a leaf.", "gave said",
                Page(new Backdrop(Place.Hills, Mood.Evening), Cricket(-260, Pose.Stand, 1.25f).Feels(Feeling.Tired), Pic("🍁", 300, -130, 560)),
                Page(new Backdrop(Place.Hills, Mood.Night), Cricket(-100, Pose.Lie, 1.3f).Feels(Feeling.Asleep), Pic("🍁", -290, -170, 560).Floating(), Pic("💤", 360, 230, 260).Floating().Comes(.2f))),
            ("It snowed, and the ant [gave] him soup again.", "sang slept",
                Page(Place.Snow, Cricket(-400, Pose.Stand, 1.15f).Feels(Feeling.Hungry), Ant(200, Pose.Hold, 1.4f, "🥣")),
                Page(Place.Snow, Cricket(-400, Pose.Hold, 1.15f, "🥣").Feels(Feeling.Yummy), Ant(200, Pose.Clap, 1.4f))),
            ("\"You're late!\" [said] the ant.", "lazy gave",
                Page(Place.Snow, Ant(-160, Pose.Shout, 1.4f), Speaks("You're late!", -600, 200, 440), Cricket(360, Pose.Stand, 1.1f).Feels(Feeling.Shy)),
                Page(Place.LivingRoom, Ant(160, Pose.Point, 1.4f), Cricket(-330, Pose.Wave, 1.15f), Pic("🥣", 460, -240, 260))),
            ("Spiders live on Bear's spade. He's [lazy].", "sang gave",
                Page(Place.Garden, Friend("bear", -420, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Asleep), Pic("spade", 180, -20, 720), Pic("🕸️", 200, 40, 400).Floating()),
                Page(Place.Garden, Friend("bear", -420, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Asleep), Pic("spade", 180, -20, 720), Pic("🕸️", 200, 40, 400).Floating(),
                    Pic("🕷️", 160, 640, 300).Floating().Moves(160, 60, .1f, 1), Pic("💤", -430, 300, 260).Floating().Comes(.3f))),
            ("Nobody had a quiet night: the frogs [sang].", "gave lazy",
                // They sit on both sides of Panda's pillow.
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("panda", -120, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Tired), Friend("🐾🐸", -600, Pose.Sit, 1), Friend("🐾🐸", 340, Pose.Sit, 1)),
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("panda", -120, Pose.Ears, 1.15f).Feels(Feeling.Angry), Friend("🐾🐸", -600, Pose.Cheer, 1).Hops(), Friend("🐾🐸", 340, Pose.Cheer, 1).Hops(.3f), Pic("🎶", 340, 200, 230).Floating().Comes(.2f))),
            ("Her hands are full of earth. She [worked] in the garden.", "gave said",
                Page(Place.Garden, Friend("pip", -130, Pose.Stand, 1.6f).Dressed(hands: "#7A5230").Feels(Feeling.Tired)),
                Page(Place.Garden, Friend("pip", -380, Pose.Dig, 1.5f), Pic("🌳", 230, 10, 700).Comes(.3f))),
            ("Nobody saw the owl at noon. She [slept].", "gave lazy",
                Page(Place.Forest, Pic("🌳", -100, 10, 900)),
                Page(Place.Forest, Pic("🌳", -100, 10, 900), Friend("owl", -100, Pose.Stand, .9f, -80, wears: "nightcap").Feels(Feeling.Asleep).Meant(), Pic("💤", 230, 300, 240).Floating().Comes(.2f))),
            ("There were six pieces, and Grandma [gave] us five.", "sang slept",
                Page(Place.Party, Friend("grandma", -330, Pose.Stand, 1.25f), Pic("🍰", 230, -110, 480)),
                Page(Place.Party, new[] { "mouse", "jun", "pip", "mei", "panda" }.Select((who, i) => Friend(who, -720 + i * 290, Pose.Eat, who == "mouse" ? 1.2f : .95f, holds: "🍰"))))));
        // The part is looked up in the scene because it was created inside the Board call. The two
        // inner boxes are the floors of the house, and their lower edges, 85 - 170 = -85 and -265
        // - 165 = -430, are what the guests stand on.
        return WithCounter(scene, scene.Get<C8_L07_V8>()!, View(new(Place.Snow, Mood.Night | Mood.Snow), 1.2f, 0, 60,
        [
            Scenic.Box(0, -90, 1640, 740, 24, "#C98E5C", "#9A6242"),
            Scenic.Box(0, 85, 1580, 340, 16, "#FFEFCF", "#FFD796"),
            Scenic.Box(0, -265, 1580, 330, 16, "#FFE3B0", "#F8C57C"),
            Pic("scenery/window", 340, 110, 150).Floating(),
            Pic("scenery/window", -280, 110, 150).Floating(),
            Scenic.Cut("M -960 -255 L -640 -470 L 640 -470 L 960 -255 Z", 30, "#D94A4A", "#A92F3D"),
            Scenic.Cut("M -760 -392 L -650 -482 L 650 -482 L 760 -392 Q 600 -420 480 -380 T 200 -400 T -80 -380 T -380 -400 T -600 -390 Z", 24, "#FFFFFF", "#DCEBFA"),
            Pic("scenery/small stove", -640, -320, 230),
            .. guests.Select((who, i) =>
            {
                // Five columns at -580, -280, 20, 320 and 620, with y just above the floor's lower
                // edge. The owl, at index 9, gets 620 and -425.
                var (x, y) = (i % 5 * 300 - 580, i < 5 ? -82 : -425);
                // Pip comes as the ant and the fox as the cricket, as in V7. The others dance at
                // even indexes and cheer at odd ones. Index 5, the rabbit, moves from -580 to
                // -520, further from the stove at -640; that shift is in the last arm only, so it
                // would not reach the ant, the cricket or the owl there.
                return who switch { "pip" => Ant(x, Pose.Dance, .62f, y: y), "fox" => Cricket(x, Pose.PlayTheGuitar, .5f, y: y), "owl" => Friend(who, x, Pose.Eat, .6f, y, "🥣").Wears(Clothes.Scarf), _ => Friend(who,
                    x + (i == 5 ? 60 : 0), i % 2 == 0 ? Pose.Dance : Pose.Cheer, .52f, y) };
            }),
            Pic("🎶", -130, 250, 130).Comes(.5f),
            Pic("🎶", 480, -130, 130).Comes(1),
        ])).Ends("owl", "It's warm in here, and I'm not cold any more!");
    }
}
