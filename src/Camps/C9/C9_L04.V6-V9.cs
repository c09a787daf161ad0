/*
 * Builds the node trees of four scenes: five animals tell about themselves (V6), a card is filled
 * in (V7), a quiz asks who is meant (V8), and sentences are put together word by word (V9). In V6,
 * V7 and V8 local tables feed both the part component, with its texts and clips, and the pictures,
 * so the two meet by position or by name. V9 pairs a list of questions with a list of sentences,
 * again by position. Whoever adds, moves or renames an entry must therefore keep its partners in
 * step. Nothing is kept between calls: each method makes its own part and nodes.
 */
namespace Kestova.Camps;

// Five animals tell what their cards say, and each line is seen.
public sealed partial class C9_L04
{
    // Longer than other pictures of whales.
    static Node Whale(float x, float y, float length) => Stretched("🐋", x, y, length, length * .6f);

    /// <summary>
    /// The nearer the view, the more it is shifted, but by no more than 60: zoom 1 gives 0, 1.1
    /// gives about 50, and from 1.12 on it stays at 60. There is no lower bound, so a zoom below 1
    /// would shift the other way.
    /// </summary>
    static Node Closer(Place place, float zoom, IEnumerable<IPiece?> with) => View(place, zoom, 0, Math.Min(60, (zoom - 1) * 500), with);

    /// <summary>
    /// Thanks to params the pieces are simply listed after the zoom, and a null among them is
    /// allowed by the type. The four helpers below work alike and differ only in the place they
    /// pass to Closer.
    /// </summary>
    static Node Ocean(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.OpenSea, zoom, with);

    // Water between two quays.
    static Node Harbour() => AsOne([Flat("water", 0, -450, 1960, 460, "#2F9BE8E8"), .. new[] { -765, 885 }.Select(x => Box(x, -240, 460, 680, 30, "#D5D9E4", "#A9B0C4"))]);

    static Node Hills(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.Hills, zoom, with);

    /// <summary>
    /// The landscape is Place.Desert, so a change to that place shows behind the giraffe and the
    /// cheetah too.
    /// </summary>
    static Node Savanna(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.Desert, zoom, with);

    static Node Ice(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.Snow, zoom, with);

    static Node Beds(float zoom, params IEnumerable<IPiece?> with) => Closer(Place.Garden, zoom, with);

    // A stick that stands upright.
    static Node MetreStick(float x, float foot, float tall) => AsOne(
    [
        Flat("tape", x, foot + tall / 2, 110, tall, "#FFD54A", 10),
        .. Enumerable.Range(1, 9).Select(i => Flat("mark", x - 45, foot + i * tall / 10, 20, 6, Color.Ink, 0)),
        Text("100", 46, x + 8, foot + tall - 28, 100, weight: 800), Text("50", 46, x + 8, foot + tall / 2, 80, weight: 800),
    ]);

    /// <summary>
    /// Only pose, place and size are free. The feet stay at -420, so that she keeps the same ground
    /// from picture to picture.
    /// </summary>
    static Node Snails(Pose pose, float x = 0, float size = 1.6f) => Friend("snail", x, pose, size, -420);

    /// <summary>
    /// The order of the seven lines matters, because some pictures are only an addition. The
    /// cheetah's "more than one metre long" is nothing but a yellow bar of 560, and what it
    /// measures is the cheetah asleep in the line before. The krill lie in a spiral: number i is 88
    /// times the root of i away from the middle and 2.4 radians further round than the last, so
    /// they spread evenly, from 0 for the first to about 403 for number 21, before the width is
    /// stretched by 1.25.
    /// </summary>
    public Node V6()
    {
        // Seven things about each, the same for everybody: name, home, size, food, colour, speed and secret. What isn't a page lies on the one before.
        (string Who, Sprite Photo, string Name, (string Line, string Sign, Node Seen)[] Told)[] cards =
        [
            ("🐋", "🐋", "Blue",
            [
                ("My name is Blue.", "", Ocean(1, Whale(150, 100, 1350))),
                ("I live in the ocean.", "", AsOne(Pic("🐠", -700, -160, 230).Moves(-560, -200, .1f, 3), Pic("🐙", 700, -250, 330).Bobs(0, 40, .3f))),
                ("I'm twenty-five metres long, and my baby is seven metres long.", "25 m", Whale(-430, -265, 380).Moves(-330, -250, .2f, 2)),
                ("I eat tiny red krill.", "", Ocean(1.5f, Pic("whale faces us", 400, 60, 1250), Mouth().At(395, -60).Sized(.76f),
                    // The nearest are almost in it.
                    AsOne(Enumerable.Range(0, 22).Select(i => (Away: 88 * MathF.Sqrt(i), Round: i * 2.4f)).Select((at, i) => Pic("🦐", -500 + at.Away * MathF.Cos(at.Round) * 1.25f, 40 + at.Away * MathF.Sin(at.Round) * .9f, 110 + i % 3 * 25).Turned(i * 37 % 50 - 25).Bobs(0, 20, i * .1f))))),
                ("My skin is blue and grey.", "", Ocean(1.5f, Pic("whale faces us", 330, 60, 1250).Floating(), Paints(-560, "#3F6FE8", "#B7C0D2"))),
                ("I swim at thirty kilometres an hour.", "30 km/h", Ocean(1.2f, Pic("rubber-duck", -330, 330, 260).Floating().Turns(30, .8f, .4f), Whale(1700, -60, 1250).Moves(130, -60, .1f, 1), Pic("🫧", 800, 230, 260).Comes(1))),
                ("My secret? I sing, and friends hear me far away.", "I sing!", Ocean(1.2f, Pic("whale laughs", -400, 0, 1150), AsOne(new[] { 0, 1, 2 }.Select(i => Pic("🎵", 60 + i * 200, 250 - i * 120, 250 - i * 50).Comes(.2f + i * .3f))), Whale(680, -180, 360).Mirrored())),
            ]),
            ("🦒", "🦒", "Gina",
            [
                ("I'm Gina.", "", Savanna(1.2f, Pic("giraffe laughs", 0, 60, 1000))),
                ("Africa is my home.", "", AsOne(Thinks("🌍", 520, 260, 460), Pic("🦓", 600, -190, 460))),
                ("I'm five metres tall, and this bus isn't!", "5 m", View(Place.Street, 1.1f, 0, 20, Pic("giraffe laughs", 60, 110, 1000).Floating(), Pic("🚌", 60, -90, 850), Friend("jun", 640, Pose.PointUp, .5f, -400).Feels(Feeling.Surprised))),
                ("I like leaves from the treetops.", "", Hills(1.2f, Pic("scenery/linden", -430, 60, 1100).Floating(), Pic("giraffe laughs", 430, 0, 1000), Pic("huge leaf", 20, 230, 330).Moves(260, 250, .5f, 1))),
                ("I'm yellow with brown patches.", "", Hills(1.6f, Pic("giraffe stands", 330, -60, 1500).Floating(), Paints(-560, "#FFC93C", "#A5642E"))),
                ("I run at fifty kilometres an hour.", "50 km/h", Savanna(1.1f, Friend("🦒", 1400, Pose.Run, 1.15f, -410).Moves(-130, -410, .1f, 1), Pic("💨", 330, -260, 330).Comes(1))),
                ("My secret is my dark blue tongue!", "tongue",
                    Hills(2, Pic("giraffe laughs", 230, -260, 2100), Friend("mei", -280, Pose.Laugh, 1.3f, -410),
                        // It licks her cheek.
                        Cut("M 400 85 C 385 190 250 235 120 205 C 0 175 -90 75 -185 -10 C -205 -30 -185 -48 -162 -32 C -60 45 50 105 150 112 C 230 118 290 100 310 70 Z", 8, "#5366BE", "#313F8C"))),
            ]),
            ("🐆", "🐆", "Whoosh",
            [
                ("They call me Whoosh.", "", Savanna(1.5f, Friend("🐆", 0, Pose.Wave, 1.7f, -400))),
                ("I sleep under a tree in Africa.", "", Savanna(1.2f, Pic("🌳", 200, 60, 1000), Friend("🐆", 0, Pose.Sleep, 1.3f, -390), Pic("💤", -430, 260, 260))),
                ("I'm more than one metre long.", "1 m", Box(50, -376, 560, 28, 8, "#FFD54A", "#F2B632")),
                ("I eat meat.", "", Savanna(1.5f, Friend("🐆", 0, Pose.Eat, 1.7f, -400, "🍖"))),
                ("My fur is golden with black spots.", "", Savanna(1.5f, Friend("🐆", 230, Pose.Lie, 1.9f, -400), Paints(-620, "#F7B13C", "#2B2A33"))),
                ("I can run at a hundred kilometres an hour.", "100 km/h",
                    View(Place.Street, 1.1f, 0, 20, AsOne(Pic("🚗", 0, 0, 860), Pic("💨", 560, -90, 300)).At(700, -60).Moves(330, -60, .1f, 3), Friend("🐆", 1300, Pose.Run, .85f, -410).Moves(-420, -410, .2f, .9f), Pic("💨", -130, -300, 260).Comes(1))),
                ("My secret? I can't roar. Meow!", "Meow!", Savanna(1.5f, Pic("🐆", 260, -20, 900), Pic("🐈", -480, -220, 420).Bobs(0, 60, .3f))),
            ]),
            ("🐧", "🐧", "Percy",
            [
                ("Good day, I'm Percy.", "", Ice(1.4f, Friend("🐧", 0, Pose.Bow, 1.7f, -400))),
                ("My home is the ice.", "", AsOne(Pic("🧊", -560, -180, 460), Pic("🧊", 600, -150, 520))),
                ("I'm one metre tall, and so is my door!", "1 m", Ice(1.2f, Pic("igloo", -130, 0, 1000), Pic("🐧", -130, -230, 420), Friend("bear", 640, Pose.Think, 1.2f, -410).Feels(Feeling.Sad))),
                ("Fish for breakfast, fish for lunch!", "", Ice(1.5f, Friend("🐧", -330, Pose.Eat, 1.6f, -400, "🐟"), AsOne(Enumerable.Range(0, 5).Select(i => Pic(Dyed("🐟", i % 2 == 0 ? "#FF9F45" : "#4FA9F0"), 250 + i % 3 * 260 + i / 3 * 130, -290 + i / 3 * 190, 300).Floating().Comes(.2f + i * .25f))))),
                ("I'm black and white.", "", Ice(1.4f, Hill(), Friend("🐧", -330, Pose.Cheer, 1.7f, -110), Paints(330, "#2B2A33", "#FFFFFF"))),
                ("I swim at ten kilometres an hour.", "10 km/h", Ocean(1.3f, Pic("🐧", 1300, 160, 620).Floating().Turned(60).Moves(-100, 0, .1f, 1.6f), Pic("🐠", -700, -60, 260).Moves(-1200, -160, .6f, 1), Pic("🫧", 560, 60, 330).Comes(1.2f))),
                ("My secret: I slide on my tummy.", "I slide!", Ice(1.2f, Slides(1400).At(1700, 60).Moves(-60, 60, .2f, 1.2f))),
            ]),
            ("snail", "🐌", "Snail",
            [
                ("Everybody calls me Snail.", "", Beds(2, Snails(Pose.Stand, -60, 2))),
                ("I carry my home on my back.", "", Pic("🚪", -120, -110, 230)),
                ("I'm six centimetres long, and this cup is my bath!", "6 cm", Beds(2, Plank(0, -470, 2000, 260), Pic("tea", 60, -110, 900).Floating(), Friend("snail", 50, Pose.Cheer, 1.1f, -70).Floating(), Oval(50, -70, 330, 60, "#B5713A"), Pic("🫧", 430, 190, 260).Bobs(0, 40, .3f))),
                ("I love lettuce. Sorry, Grandpa!", "", Beds(1.5f, Pic("🥬", -230, -110, 640), Friend("snail", 100, Pose.Eat, .8f, -400), Friend("grandpa", 620, Pose.Head, 1.2f, -400).Feels(Feeling.Surprised))),
                ("I'm brown and a bit shiny.", "", Beds(2, Snails(Pose.Stand, 260, 1.8f), Pic("✨", 430, 130, 260), Paints(-560, "#B06A3B"))),
                ("My speed is a few metres an hour.", "4 m/h", Beds(2, Clock(3, 0, -560, 130, 460), Snails(Pose.Stand, 330, 1.5f).Moves(230, -420, .1f, 4))),
                ("My secret? I have thousands of teeth!", "teeth", Beds(2, Friend("dad", -620, Pose.Hold, 1.45f, -660, "🪥").Feels(Feeling.Surprised).Meant(),
                    // Rows and rows of them.
                    Pic("🔍", 510, -50, 760).Floating(), Oval(420, 31, 400, 330, "#A93A55", "#6E1C30"),
                    AsOne(new[] { 5, 8, 9, 8, 5 }.SelectMany((teeth, row) => SideBySide(teeth, 38).Select(x => Oval(420 + x, 143 - row * 56, 30, 42, "#FFFFFF", "#E8E2D2")))),
                    Snails(Pose.Cheer, 130, 1.1f))),
            ]),
        ];
        // The two lists differ in length. The texts are flattened to 5 times 7 = 35 entries, while
        // an animal has a single clip with its seven lines joined by spaces and spoken in its own
        // voice. Percy is card 3 and his fish line is number 3, so its text is entry 3 * 7 + 3 =
        // 24, but its clip is entry 3. An animal with more or fewer than seven lines would shift
        // all texts after it.
        var part = new C9_L04_V6
        {
            contentList = [.. cards.SelectMany(c => c.Told.Select(t => t.Line))],
            clipList = [.. cards.Select(c => Spoken(string.Join(' ', c.Told.Select(t => t.Line)), c.Who))],
        };
        // Main holds the five animals in the order of the clips, and the evening view as its last
        // child. The name card hangs only on an animal's first picture, and the sign appears only
        // where the table has one. In the evening view Zip stops at the shorter list, so a sixth
        // animal would be left out silently until SideBySide gets a 6. The tilt follows the place:
        // a card at x = 400 is turned by 2, and one at 0 hangs straight.
        return Scene(part, Group("Main", 0, 0, World.Width, World.Height,
        [
            .. cards.Select(c => Later(Group("card", 0, 0, World.Width, World.Height, c.Told.Select((t, i) => Later(AsOne(
                t.Seen,
                i == 0 ? Card(c.Photo, c.Name, -780, 130, 270).Turned(-4) : null,
                t.Sign == "" ? null : Panel("fact", 560, 440, 460, 140, "#FFFBEA", new PopUp(), Text(t.Sign, 84, 0, 0, 430, 120, weight: 800)))))))),
            // All of them admire the cards.
            Later(View(Place.Room, Mood.Evening, 1.3f, 230, 38,
            [
                .. new[] { "mei", "fox", "bear", "jun" }.Zip(SideBySide(4, 440), (who, x) => Friend(who, x, Pose.Clap, .9f, -110)),
                Plank(0, -270, 2000, 560),
                .. cards.Zip(SideBySide(5, 368), (c, x) => Card(c.Photo, c.Name, x, -205, 330).Turned(x / 200)),
            ])),
        ]));

        // A blob of each colour on an easel, and what has painted it.
        static Node Paints(float x, params Color[] colours) => AsOne(
        [
            .. new[] { -170, 170 }.Select(side => Box(x + colours.Length * 65 - 65 + side, -200, 30, 460, 12, "#B98A5A", "#8C6239").Turned(side / 24f)),
            Box(x + colours.Length * 65 - 65, 190 - (colours.Length - 1) * 155, 330 + colours.Length * 130, 70 + colours.Length * 310, 40, "#FFF6DF", "#F3E2BC").Edged(16, "#C98E5C"),
            .. colours.Select((colour, i) => Cut("M -150 20 C -170 -90 -60 -150 20 -120 C 130 -160 190 -40 150 40 C 170 130 40 160 -30 130 C -110 150 -160 90 -150 20 Z", 10, colour.Lighter(.1f), colour).Earthen().Floating().At(x + i * 130, 190 - i * 310).Comes(.1f + i * .5f)),
            Pic("🖌️", x + 190, 250, 230).Floating().Moves(x + 190 + (colours.Length - 1) * 130, 250 - (colours.Length - 1) * 310, .4f, .4f),
        ]);

        // Heights in a path count downwards and those of nodes upwards. With At(0, -200) the left
        // edge at -160 therefore comes to -40 and the right edge at 190 to -390. Percy's feet are
        // set to -110 by hand to meet the slope at x = -330, so he has to be moved when the curve
        // changes.
        static Node Hill() => Cut("M -1000 420 L -1000 -160 Q -560 -190 -300 -60 Q 100 200 1000 190 L 1000 420 Z", 10, "#FFFFFF", "#C6DDF2").At(0, -200);
    }

    // With its tummy on the snow, and a track behind it.
    static Node Slides(float size) => AsOne(
        Oval(size * 2.1f, size * -.29f, size * 4, size * .04f, "#BCD4EE", "#DCE9F7"),
        Pic("penguin bows", 0, 0, size).Floating().Turned(42),
        Pic("snowdrift", size * .06f, size * -.3f, size * .6f),
        Pic("💨", size * .42f, size * -.18f, size * .2f));

    /// <summary>
    /// Drawn round 0, 0, so that the caller can place and shrink it. The teeth come last and lie on
    /// top, and they sink towards the sides with the curve of the lip: one at x = 0 is at 118, one
    /// at x = 184 at 72.
    /// </summary>
    static Node Mouth() => AsOne(Oval(0, 0, 560, 330, "#A93A55", "#6E1C30"), Oval(0, -95, 300, 110, "#F27F93", "#D95C77"),
        AsOne(SideBySide(9, 46).Select(x => Box(x, 118 - MathF.Abs(x) * .25f, 34, 70, 14, "#FFFFFF", "#E8E2D2"))));

    /// <summary>
    /// One entry per line of the card: the words before and after the gap, an example, and the
    /// picture in which the answer shows up. Inputs, examples and pictures are handed over in this
    /// order and belong together by their index.
    /// </summary>
    public Node V7()
    {
        // What is written is seen in the picture, round whoever is drawn there.
        (string Before, string After, string Example, Node Seen)[] lines =
        [
            ("My name is", "", "Jun", Drawn(Doing("🧒🏻", Pose.Wave), 480, 30, 360)),
            ("I live in", "", "Beijing", Drawn("🏠", 225, 90, 240)),
            ("I eat", "", "noodles", Drawn("🍜", 750, 160, 170)),
            ("I'm", "centimetres tall.", "118", Measured()),
        ];
        // Places inside the group count from its middle. The empty text is kept 26 below the lower
        // edge of the picture, so a picture of 360 has it at -206 and one of 170 at -111.
        static Node Drawn(Sprite what, float x, float y, float size) =>
            Later(Group("seen", x, y, size, size, new PopUp(), Pic(what, 0, 0, size), Text("", 48, 0, -size / 2 - 26, 220, weight: 800)));
        // A stick beside him, up to his hair.
        static Node Measured() => Later(Group("seen", 622, 22, 100, 360, new PopUp(),
            AsOne([Flat("tape", 0, 0, 76, 350, "#FFD54A", 8), .. Enumerable.Range(1, 9).Select(i => Flat("mark", -24, -175 + i * 35, 26, 6, Color.Ink, 0)), Flat("mark", -70, 172, 210, 10, Color.Red, 4)]),
            Text("", 76, 140, -85, 170, weight: 800), Text("cm", 52, 140, -155, 120, weight: 800)));
        const string hungry = "Your card is still hungry. Fill every gap!";
        // The left edge of all four rows. Everything in a row is worked out from here, as texts
        // and panels are placed by their middle.
        const float left = -820;
        // ToArray is needed, since the result is read twice, once for the inputs of the part and
        // once for the rows. Without it the fields would be made anew the second time, and the
        // part would hold other fields than the ones on the card.
        var fields = lines.Select((line, i) =>
        {
            // Words after the gap are the only mark of a number line. Such a line gets a narrow
            // gap and room for 3 signs, enough for "118", so a word with something written after
            // it would need a mark of its own.
            var isNumber = line.After != "";
            var field = new InputField { Hint = "…", FontSize = 66, Limit = isNumber ? 3 : 14 };
            // The f makes the whole choice a float, so that halving the width below isn't done in
            // whole numbers.
            var wide = isNumber ? 190 : 470f;
            // This label is only there to be measured. Size 62 and weight 800 must be the same as
            // in the text of the row, or the gap would lie too near to the words or too far from
            // them.
            var before = new Label(line.Before, 62) { Weight = 800 }.Measure().X;
            // The row is laid out from left to right. If the words were 200 wide, their middle
            // would be at -720, and a gap of 470 would begin 30 behind them and reach from -590 to
            // -120. The words after a number get a box of 500 that starts 20 behind the gap. Rows
            // lie 125 apart, at 190, 65, -60 and -185.
            return (field, Row: Group("line", 0, 190 - i * 125, 0, 0,
                Text(line.Before, 62, left + before / 2, 0, before + 10, weight: 800),
                Panel("gap", left + before + 30 + wide / 2, 0, wide, 106, "#FFF3C9", new Node("word") { With = { field, WrongSign(100) } }.Fill(16)),
                isNumber ? Text(line.After, 62, left + before + wide + 300, 0, 500, weight: 800) : null));
        }).ToArray();
        var part = new C9_L04_V7
        {
            wrongClip = Spoken(hungry),
            examples = [.. lines.Select(line => line.Example)],
            inputs = [.. fields.Select(f => f.field)],
            seen = [.. lines.Select(line => line.Seen)],
        };
        // What comes later lies on top, so the friends are behind the card, and the rows and
        // pictures are on it. The measuring stick is drawn first among the pictures, but only
        // here: part.seen keeps its order and still fits the inputs. This counts on the stick
        // being the last of the lines.
        return On(Place.Garden, Scene(part,
            // They have their cards, and look at how this one is written.
            View(Place.Garden, Mood.Evening, 1.4f, new[] { "fox", "bear", "mei", "rabbit" }.Zip(SideBySide(4, 400), (who, x) => Friend(who, x + 100, Pose.Stand, .58f, 188).Looks(0, 8).Meant())),
            Panel("card", 0, -80, 1860, 800, "#FFFBEA", Flat("edge", 0, 0, 1810, 750, "#FFD98A", 30), Flat("sheet", 0, 0, 1780, 720, "#FFFBEA", 24)),
            AsOne(fields.Select(f => f.Row)),
            PaintBoard(480, 20, 780, 500),
            // The stick stands behind all that is written.
            AsOne([part.seen[^1], .. part.seen[..^1]]),
            Friend("snail", -130, Pose.Wave, .7f, -412),
            TextButton("button", "Ready!", -560, -340, 420, 120, Color.Green, part.OnButtonClick)));
    }

    /// <summary>
    /// Names hold this scene together. The answer and the others on a page are looked up in cards
    /// for their photo and in animals for what they say, so a new animal needs an entry in both,
    /// spelled the same. A name that cards doesn't have stops the building with an exception.
    /// </summary>
    public Node V8()
    {
        (string Name, string Voice, string Right, string Wrong)[] animals =
        [
            ("blue whale", "🐋", "Yes! Today I'm your bridge.", "No, I'm busy. I'm breathing."),
            ("giraffe", "🦒", "Right! Good morning, Jun!", "Not me. My mouth is full of leaves."),
            ("cheetah", "🐆", "Correct, and now I'm gone!", "No. Catch somebody else!"),
            ("penguin", "🐧", "Yes! Wheee!", "No, no. I'm only here for the fish."),
            ("snail", "🐌", "Yes … it's … me.", "Wait, I'm thinking. No!"),
            ("mouse", "🐁", "Here I am. My new car!", "Me? No, I'm always in a hurry."),
        ];
        // All hang there as cards on a line, and whoever is meant comes out of his.
        var cards = new Dictionary<string, (Sprite Photo, string Name)>
        {
            ["blue whale"] = ("🐋", "Blue"), ["giraffe"] = ("🦒", "Gina"), ["cheetah"] = ("🐆", "Whoosh"), ["penguin"] = ("🐧", "Percy"), ["snail"] = ("🐌", "Snail"), ["mouse"] = ("🐁", "Pepper"),
        };
        // Hangs up exactly four cards: three others, parted by a comma and a space, and the answer
        // as the last. With four others there would be five names for four places, and Zip would
        // drop the answer, so that nobody could solve the page. The spot is 510 high because a
        // card of 380 is 380 * 1.34 = 509 high. The pegs at 205 reach over both the card's upper
        // edge at 195 and the line at 212.
        QuestionPage Asked(Place where, string line, string answer, string others, Node then) =>
            new QuestionPage(line, answer, View(where, 1.1f, 0, 20, [Box(0, 212, 2000, 12, 6, "#FFFFFF", "#C3CDE0"), .. others.Split(", ").Append(answer).Zip(SideBySide(4, 430), (who, x) =>
                Spot(who, x, -60, 380, 510, AsOne(Card(cards[who].Photo, cards[who].Name, x, -60, 380), AsOne(new[] { -130, 130 }.Select(side => Box(x + side, 205, 24, 74, 8, "#E8B36A", "#B98A5A"))))))])).Then(then);
        // Each of the six animals is the right one once. On the whale the four friends follow the
        // curve of its back: i * i * -4 sets them 0, 4, 16 and 36 lower. They end between x = -330
        // and 240, well within the whale, which reaches from -615 to 735.
        QuestionPage[] pages =
        [
            Asked(Place.SchoolYard, "Who is twenty-five metres long?", "blue whale", "snail, giraffe, penguin", View(Place.Sea, 1, 0, 0,
                // From one quay to the other.
                Whale(60, -40, 1350), Harbour(), AsOne(new[] { "bear", "mei", "jun", "fox" }.Select((who, i) => Friend(who, i * 190, Pose.Walk, .5f, i * i * -4).Floating())).At(-900, 112).Moves(-330, 112, .1f, 2))),
            Asked(Place.Playground, "Who can say good morning to Jun upstairs?", "giraffe", "blue whale, snail, cheetah", View(Place.Street, 1.1f, 0, 20,
                // He is at home, under the roof.
                Near("cottage", -470, 40, 1000), Box(-480, 130, 270, 270, 20, "#BFE6FF", "#7FC1EE").Edged(14, Color.White), Group("window", -480, 130, 250, 250, new Mask { Radius = 14 }, Friend("jun", 0, Pose.Wave, .62f, -230).Meant()), Box(-480, -8, 310, 30, 12, "#FFFFFF", "#DCCDB4"),
                Pic("giraffe laughs", 130, 10, 980), Pic("💛", -130, 400, 190).Comes(.3f))),
            Asked(Place.CampSite, "Who has four legs and overtakes a bus?", "cheetah", "snail, penguin, mouse", View(Place.Street, Mood.Evening, 1.2f, 0, 20,
                Pic("🚌", 130, 0, 800), Friend("🐆", 705, Pose.Run, .8f).Moves(-600, Kit.Ground, .1f, 1), Pic("💨", 760, -230, 330).Comes(.3f), Pic("💨", -330, -250, 260).Comes(.8f))),
            Asked(Place.Library, "Who is one metre tall and slides on his tummy?", "penguin", "giraffe, mouse, snail", View(Place.Snow, 1.2f, 0, 20,
                MetreStick(-230, -387, 430), Slides(800).At(1500, -155).Moves(330, -155, .1f, .9f))),
            Asked(Place.Park, "Who needs an hour for a few metres?", "snail", "mouse, blue whale, penguin", View(Place.Garden, 2, 0, 60,
                // So near that the flowers are trees.
                Pic("🌷", -30, 60, 900), Oval(700, -388, 420, 24, "#FFFFFFA0"), Pic("🍓", 780, -230, 300),
                Pic("🐌", 420, -240, 360).Moves(370, -240, .1f, 3), Clock(10, 0, 700, 260, 260).Comes(.1f))),
            Asked(Place.Classroom, "Who fits into your boot?", "mouse", "cheetah, penguin, giraffe", View(Place.Bedroom, 1.5f, 0, 60,
                AsOne(Friend("mouse", 510, Pose.Cheer, .55f, -150).Floating(), Pic("🥾", 580, -190, 460)).Moves(-260, 0, .4f, 2))),
        ];
        // This comes before the part and the scene are made. Both read the array afterwards, so
        // questions and pictures agree whatever Deal does with it.
        Deal(pages);
        // The two lists are counted differently: the first has an entry per page, the second one
        // per animal in the order of the table above. The questions are spoken without a given
        // voice, the replies in the voice of the animal.
        var part = new C9_L04_V8
        {
            contentGroupList = [.. pages.Select(page => new C9_L04_V8_ContentGroup { Content = page.Line, ContentClip = Spoken(page.Line), rightAnswer = page.Answer })],
            rightWrongGroupList =
            [
                .. animals.Select(a => new C9_L04_V8_RightWrongGroup
                {
                    rightString = a.Right,
                    rightClip = Spoken(a.Right, a.Voice),
                    wrongString = a.Wrong,
                    wrongClip = Spoken(a.Wrong, a.Voice),
                }),
            ],
        };
        foreach (var spot in pages.SelectMany(page => page.Spots))
        {
            // The number is the place in animals, and so also in rightWrongGroupList: a click on
            // "penguin" carries 3, which leads to "Yes! Wheee!". A name that isn't found would
            // give -1, which is no place in the list.
            spot.Add(new CharacterNum { characterNum = Array.FindIndex(animals, a => a.Name == spot.Name) });
            spot.Add(Later("clicked", Pic("✨", 0, spot.Height * .4f, 200)));
            // All spots call the same method of the part, so the number added above is what tells
            // them apart.
            spot.Calls(part.buttonCallBack);
        }
        // When all is answered they meet on the beach.
        return On(Place.Beach, Scene(part,
            Pic("giraffe laughs", -560, 80, 960), Pic("🐆", -110, -130, 570), Pic("🐧", 310, -220, 350), Pic("🐁", 570, -305, 210), Pic("🐌", 790, -310, 190),
            Later("Question", AsOne([new TurnsWithSections(), .. pages.Select(page => Later(page.Page))]).Fill())));
    }

    /// <summary>
    /// Each sentence has two pictures. In the first something moves on with the words by StridesTo,
    /// such as the tape along the whale. The second shows how it ends, and there nothing waits for
    /// words: what moves does so by Moves, Comes or Bobs.
    /// </summary>
    public Node V9()
    {
        // There are eight questions for the eight sentences below, in the same order: "How tall is
        // a giraffe?" is second, as is the sentence about five metres.
        var part = new C9_L04_V9
        {
            rightClip1 = "fx:splash",
            rightClip2 = "tune:F2 F2",
            asked =
            [
                "What does Jun want to know?",
                "How tall is a giraffe?",
                "How many centimetres are there in a metre?",
                "How far away is the school, Jun?",
                "What does Owl ask Snail?",
                "Why is Snail smiling?",
                "How big is this ant?",
                "Mei wants to see Percy's card. What do we say?",
            ],
        };
        // The slashes cut a sentence into its pieces. Several pictures depend on matching numbers.
        // Tape and snail both travel 1060, one from -1330 to -270 and the other from -260 to 800,
        // so she seems to pull it. The hundred ladybirds are 230 apart, as wide as a centimetre on
        // their ruler, and start half of that behind its zero: -1835 + 115 = -1720. The shift of
        // -20800 brings the last one from 21050 to 250, inside the masked table.
        return SentenceGrids.OnPages(part, Place.Garden, Grows.House,
            ("How long/is/a/whale?",
                // Snail takes the tape from its nose to its tail.
                Sentences.BesideWords(new(Place.Sea), Whale(240, 90, 1080), Flat("water", 0, -340, 2800, 560, "#2F9BE8E8"),
                    Group("tape", 330, -252, 1600, 40, new Mask(), Box(-1330, 0, 1600, 34, 8, "#FFD54A", "#F2B632").StridesTo(-270, 0)),
                    AsOne(Pic("rubber-duck", 60, -235, 230), Friend("snail", 20, Pose.Stand, .45f, -190).FacingRight()).At(-260, 0).StridesTo(800, 0),
                    Plank(-880, -420, 1100, 90), Friend("jun", -560, Pose.Hold, 1.15f, -385, "tape-measure")),
                // It shows him from above.
                Sentences.BesideWords(new(Place.Sea), Box(-60, 140, 170, 460, 60, "#D8F4FF", "#6CC6F2"), AsOne(new[] { -130, 120, -60, 60, 0 }.Select(x => Oval(x - 60, 340 - MathF.Abs(x) * .3f, 190, 130, "#FFFFFF", "#CDEEFF"))), Friend("jun", -60, Pose.Cheer, .6f, 350).Feels(Feeling.Surprised).Bobs(0, 40, .4f), Whale(160, -110, 1450), Flat("water", 0, -490, 2800, 360, "#2F9BE8E8"),
                    Text("25 m", 150, 370, -50, 500, color: Color.White, weight: 800))),
            ("A giraffe/is about/five metres/tall.",
                Sentences.BesideWords(new(Place.Zoo), Pic("🦒", 160, 100, 1000), Pole(-260, -365, 186, 5), AsOne(Pic("🎈", 40, 190, 190), Friend("mei", 0, Pose.Cheer, .5f, -110)).At(-460, -250).StridesTo(-460, 100)),
                // Up there she has landed.
                View(Place.Zoo, 2, 0, -440, Pic("giraffe laughs", 120, -520, 2100), Pole(-420, -2260, 500, 5), Friend("mei", 120, Pose.Cheer, .75f, 10), Pic("🎈", 330, 320, 260))),
            ("One/metre/is/a hundred/centimetres.",
                Sentences.BesideWords(new(Place.Garden), Friend("bear", 260, Pose.Shrug, 1.35f, -340),
                    // It's half as tall as Bear, and a ladybird climbs it.
                    Friend("mei", -420, Pose.PointUp, .8f, -340).FacingRight(), MetreStick(-160, -340, 376), Pic("🐞", -50, -310, 120).StridesTo(-50, 70)),
                // One for each centimetre. Bear counts them.
                View(Place.Garden, 1.6f, 0, 60,
                    Friend("bear", 200, Pose.Count, 1.7f, -640).Feels(Feeling.Surprised).Meant(),
                    Plank(250, -470, 1560, 400),
                    Pic("🍓", 810, -130, 330),
                    Group("table", 250, -170, 1560, 400, new Mask(), AsOne(
                    [
                        .. Enumerable.Range(0, 10).Select(i => Ruler(-1835, -60, 230, i * 10, i * 10 + 10, 10)),
                        .. Enumerable.Range(0, 100).Select(i => Ladybird(-1720 + i * 230, -60, 215)),
                    ]).Moves(-20800, 0, .1f, 1.1f)),
                    Panel("sign", -580, 300, 580, 140, Color.Blue, Text("1 m = 100 cm", 80, 0, 0, 560, 120, Color.White, weight: 800)))),
            ("The/school/is/one kilometre/away.",
                Sentences.BesideWords(new(Place.Hills, Mood.Evening), Pic("🏫", 440, 20, 200).StridesTo(440, 80, 1.8f), Sign("School 1 km", 70, -380, width: 500), Friend("jun", -565, Pose.Run, 1.1f, -380).FacingRight().StridesTo(-490, -380)),
                Sentences.BesideWords(new(Place.Hills), Pic("🏫", 640, 40, 260), Sign("School 1 km", 200, -380, width: 520), Friend("snail", 200, Pose.Wave, .6f, 32).Floating(), Friend("jun", -560, Pose.RideABike, 1.3f, -380).FacingRight().Moves(-360, -380, .1f, 1.2f))),
            ("What/is/your/top speed?",
                Sentences.BesideWords(new(Place.Park, Mood.Evening), Speed(0).At(100, 0), Friend("owl", -500, Pose.Bow, 1.4f, -380), Pic("🐌", 340, -235, 330).StridesTo(40, -235)),
                Sentences.BesideWords(new(Place.Park, Mood.Evening), Speed().At(100, 0), Friend("owl", -450, Pose.Shrug, 1.4f, -380).Feels(Feeling.Surprised), Pic("🐌", 1200, -235, 330).Moves(100, -235, .1f, .3f), Pic("💨", 520, -220, 400).Comes(.3f))),
            ("Snail/has/a/secret.",
                // The strawberry is behind her house, and comes out with each word.
                InTheGrass(Mood.Evening, Pic("🍓", 60, -80, 330).StridesTo(60, 250), Pic("🐌", -60, -130, 700)),
                InTheGrass(Mood.Evening, Friend("fox", -200, Pose.Head, 2, -800).Feels(Feeling.Surprised).Meant(), Pic("🍓", 470, -110, 330).Moves(470, 120, .1f, .4f), Pic("🐌", 400, -190, 560))),
            ("This/ant/is/tiny.",
                // She climbs from his tummy to his nose.
                Sentences.BesideWords(new(Place.Meadow), Friend("bear", 0, Pose.Stand, 2.4f, -900).Meant(), Pic("🐜", 0, -260, 100).StridesTo(-137, 190)),
                Sentences.BesideWords(new(Place.Meadow), Friend("bear", 0, Pose.Laugh, 2.4f, -900).Meant(), Pic("🐜", 20, 262, 100))),
            ("Please/show Mei/your/animal card.",
                Sentences.BesideWords(new(Place.Snow, Mood.Evening), Pic("🐧", -420, -60, 760), Card("🐧", "Percy", -220, -190, 300).StridesTo(0, -40), Friend("mei", 400, Pose.Beg, 1.5f, -390)),
                Sentences.BesideWords(new(Place.Snow, Mood.Evening), Pic("🐧", -440, -60, 760), Card("🐧", "Percy", 130, 20, 540), Friend("mei", 720, Pose.Clap, 1.45f, -390))));
    }
}
