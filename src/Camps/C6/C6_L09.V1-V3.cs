/*
 * Builds three stages of the café lesson: V1 tells a picture story, V2 lets drinks be dragged from
 * a bar to the guest who described them, and V3 asks which of three guests at a long table gets a
 * filled glass. Two initializers register drawn pictures that the stages later ask for by name. In
 * both quizzes a waiting picture and a hidden reward are built together, and the reward holds a
 * link to the very node it replaces. Names of drinks and guests are the keys that join cards,
 * places and answers, so a name has to be spelled alike wherever it occurs.
 */
using static Kestova.Camps.Drinks;

namespace Kestova.Camps;

// Zarir can carry everything, until something tickles his nose.
public sealed partial class C6_L09
{
    /// <summary>
    /// The runtime runs this at the latest when code of the module is first used, so the picture is
    /// known before a page asks for it. The colour travels in the name: "dripping/#F0485C" reaches
    /// the painter with the colour as about[0].
    /// </summary>
    [ModuleInitializer]
    internal static void PaintWhoIsWet() => Sprite.Paint("dripping", 512, (canvas, about) =>
    {
        Color drink = about[0];
        Drawn.Fill(canvas,
            "M 52 200 Q 52 24 256 14 Q 460 24 460 200 Q 458 262 430 262 Q 402 262 400 196 Q 376 158 352 178 Q 346 300 316 300 Q 286 300 284 186 Q 256 150 228 176 Q 226 250 202 250 Q 176 250 172 180 Q 142 158 120 190 Q 118 318 88 318 Q 56 318 52 200 Z",
            drink.Lighter(.2f).Fade(.88f), drink.Fade(.88f));
        // Drawn after the fill, so that the pale streak lies on top of the drink as a shine.
        Drawn.Line(canvas, "M 110 120 Q 150 62 220 52", "#FFFFFFC0", 20);
    });

    /// <summary>
    /// Takes no colour after a slash, since milk is white here anyway. Moustache in V3 asks for it
    /// by the bare name.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheMoustache() => Sprite.Paint("milk moustache", 512, canvas =>
        Drawn.Fill(canvas, "M 256 216 Q 300 160 372 190 Q 430 214 470 170 Q 470 300 360 306 Q 290 306 256 262 Q 222 306 152 306 Q 42 300 42 170 Q 82 214 140 190 Q 212 160 256 216 Z", "#FFFFFF", "#E6EEF8"));

    /// <summary>
    /// The puddle comes first and so lies under the feet; it grows with the guest: size 1.25 gives
    /// an oval of 412.5 by 75, at the same y as the feet. The drink is passed as text because it is
    /// used twice, as a colour for the puddle and as a piece of the picture's name.
    /// </summary>
    static Node Wet(string who, float x, string drink, Pose pose = Pose.Shrug, float size = 1.25f, float y = -430) => AsOne(
        Oval(x, y, 330 * size, 60 * size, drink, ((Color)drink).Darker(.1f)),
        Friend(who, x, pose, size, y).Behind(Pic($"dripping/{drink}", 0, 0, 0), -.2f, 1.06f));

    // He carries them on a tray over his head, in a row.
    static IEnumerable<Node> SixGlasses(float x, Feeling feels = Feeling.Proud)
    {
        // The tray's height is fixed for a guest of size 1.25 with the feet at -470, so these
        // numbers change together. The six glasses stand 146 apart from x - 365 to x + 365, which
        // keeps the row centred over the head.
        const float feet = -470, tray = 200;
        return
        [
            Friend("zarir", x, Pose.Head, 1.25f, feet).Feels(feels),
            Flat("tray", x, tray, 900, 36, "#F2647A", 18),
            .. new[] { Orange, Red, Green, Blue, Brown, Orange }.Select((drink, i) => Pic(Glass(drink), x + i * 146 - 365, tray + 96, 190)),
        ];
    }

    /// <summary>
    /// Each inner list is one step of the story, and its entries are told one after the other with
    /// a speaker, a line and a picture. In the sneeze, the six glasses start close together, from
    /// -150 to 150, and each flies to its own target with its own turn. The first target is written
    /// with floats so that the whole array gets float coordinates. The fly has no voice of its own
    /// and borrows the mouse's.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("zarir", "My café is open! Come in, come in!", View(Place.Street, 1.2f, 0, 60, Cafe(-330, 860), Friend("zarir", 520, Pose.Beckon, 1.35f, -430).Feels(Feeling.Happy)))],
        [("zarir", "Hot sun, cold drinks, and no customers.", View(Place.Street, 1.1f, 200, 40, Pic("☀️", -360, 420, 230), Friend("zarir", -60, Pose.Think, 1.5f, -480).Feels(Feeling.Bored),
            Table(540, -430, 500, 300, "#FFF3D6"), Pic(Soda, 460, 10, 290), Pic(Fly, 700, 400, 190).Moves(650, -40, .3f, 1.5f)))],
        [("grandma", "Can I have a tea, please?", View(Place.Street, 1.4f, -200, Pic("sunshade", 330, 60, 1000), Table(330, -430, 560, 260, "#FFF3D6"), Friend("grandma", -330, Pose.Ask, 1.4f, -470).FacingRight())),
            ("zarir", "Of course! Here is the menu.", View(Place.Restaurant, 1.5f, 100, Friend("zarir", -640, Pose.Explain, 1.25f, -430).FacingRight(), Pic(Menu, -30, 60, 640).Floating(), Friend("grandma", 620, Pose.Think, 1.3f, -430)))],
        [("bear", "It's so hot! Can I have a lemonade?", View(Place.Street, 1.1f, 300, 40, Pic("☀️", 560, 410, 240), Friend("bear", -100, Pose.Hold, 1.55f, -560, "🪭").Feels(Feeling.Tired), Pic("💦", 250, 250, 190)))],
        [("zarir", "Here you are. Two drinks? Easy!", View(Place.Restaurant, 1.3f, -100, 60, Friend("zarir", 0, Pose.Hold, 1.3f, -440, Soda, Tea).Feels(Feeling.Proud),
                Friend("bear", -640, Pose.Clap, 1.05f, -430), Friend("grandma", 660, Pose.Clap, 1.05f, -430))),
            ("zarir", "Now look! Six glasses on one head!", View(Place.Restaurant, 1.5f, 100, SixGlasses(0)))],
        [("pip", "Careful, there's a fly!", View(Place.Restaurant, 1.5f, -100, [.. SixGlasses(-230, Feeling.Surprised), Friend("pip", 660, Pose.Point, 1.3f, -430).Feels(Feeling.Worried), Pic(Fly, 800, 440, 230).Moves(170, 60, .2f, 1.2f)])),
            ("zarir", "A … a … achoo!", View(Place.Restaurant, Mood.Day, 1.9f, [Friend("zarir", 0, Pose.Sneeze, 1.7f, -640),
                .. new[] { (-700f, 300f, Orange), (-520, -60, Red), (-330, 400, Green), (360, 400, Blue), (560, 0, Brown), (730, 320, Orange) }.Select((g, i) => Pic(Glass(g.Item3), i * 60 - 150, 180, 250).Moves(g.Item1, g.Item2, .3f, .5f).Turns(i * 70 - 160, .3f, .7f))]))],
        [("zarir", "Oh dear! You're all wet.", View(Place.Street, 1.3f, 200, 60, Wet("fox", -600, Red), Wet("bear", -60, Orange), Wet("pip", 480, Green), Friend("zarir", 800, Pose.Mouth, .9f, -430).Feels(Feeling.Worried))),
            ("grandma", "Lovely! That's cool.", View(Place.Street, 1.8f, -200, Wet("grandma", 0, Orange, Pose.Cheer, 1.45f, -560))),
            ("bear", "Again, please!", View(Place.Street, Mood.Day, 1.6f, Wet("bear", -60, Red, Pose.Jump, 1.4f, -500)))],
        [("zarir", "New today: lemonade rain, one dollar!", View(Place.Street, 1.2f, 100, 60, Blackboard("Lemonade rain $1", -560, 250, 640, 270), Friend("zarir", -560, Pose.PointUp, 1, -430).Feels(Feeling.Happy),
            Friend("bear", -80, Pose.Hold, 1.1f, -430, "🛟"), Friend("mei", 320, Pose.Hold, 1.15f, -430, "rubber-duck"), Friend("rabbit", 700, Pose.Jump, 1.05f, -430, wears: "🥽")))],
        [(Fly, "Buzz!", View(Place.Street, 1.7f, -200, Pic(Fly, -60, 60, 800).Bobs(40, 30, .2f, .4f), Pic("bow-tie", 0, -190, 230), Pic(Soda, 560, -90, 420))),
            ("zarir", "Oh no! A … a …", View(Place.Street, 2, 200, Friend("zarir", 0, Pose.Nose, 1.8f, -680).Feels(Feeling.Scared), Pic(Fly, 600, 400, 230).Moves(170, 190, .2f, 1)))])
        .Speaks(Fly, with: "mouse");

    /// <summary>Where somebody waits for a drink, and what they do as soon as they have it. Both are placed as on any page.</summary>
    static Node Thirst(string name, float x, float y, float width, float height, Node waits, params IEnumerable<IPiece?> drinks) =>
        Group(name, x, y, width, height, new Shape { Color = Color.Clear }, Group("waits", -x, -y, 0, 0, waits),
            Later("right", Group("", 0, 0, width, height, Group("drinks", -x, -y, 0, 0, [new Instead { of = waits }, .. drinks]))));

    /// <summary>
    /// The table of guests is built first, because the cards, the questions, the replies and the
    /// backdrops are all read from it or matched against it. What a guest does with the drink stays
    /// hidden under "right" until the answer is found.
    /// </summary>
    public Node V2()
    {
        // The bar's surface hangs on top, and size is that of a loose card. The order of drinks
        // below matters: the numbers given to FewAtOnce are positions in it.
        const float top = -130, size = 300;
        (string Name, Sprite Picture)[] drinks = [("tea", Tea), ("coffee", PictureOf("coffee")), ("lemonade", PictureOf("lemonade")), ("milk", Milk), ("juice", Juice), ("water", Water)];
        // Gives all guests the same box, 1700 by 640 around (0, 130), so a drink may be dropped
        // nearly anywhere on the picture. Thirst shifts the contents back by the box's centre;
        // that is why the guests here are placed as on a page, not relative to the box.
        Node Guest(string who, Node waits, params IEnumerable<IPiece?> has) => Thirst(who, 0, 130, 1700, 640, waits, has);
        (string Line, string Drink, Node Guest, string Reply)[] asked =
        [
            ("I'd like something hot with a leaf in it, please.", "tea",
                Guest("Grandma", Friend("grandma", 0, Pose.Read, 1.35f, NearFeet, Menu), Friend("grandma", 0, Pose.Drink, 1.35f, NearFeet, Tea).Feels(Feeling.Content)),
                "Mmm! I'm eating the leaf, too."),
            ("Monkey wants something white.", "milk", Guest("Monkey", Friend(Monkey, 0, Pose.Beg, 1.4f, NearFeet), Friend(Monkey, 0, Pose.Drink, 1.4f, NearFeet, Milk)), "Glug, glug! It's from the cow next door."),
            ("<by=panda>Can I have something from the tap, please?", "water",
                Guest("Panda", Friend("panda", 0, Pose.Beg, 1.35f, NearFeet), Friend("panda", 260, Pose.Water, 1.25f, NearFeet), Pic("🌷", -330, 230, 360).Grows(1.3f, .2f, .8f),
                    Pic("vase", -330, -10, 300)),
                "It's growing! Hello, flower!"),
            ("Dad is yawning. He needs something hot and black.", "coffee",
                Guest("Dad", Friend("dad", 0, Pose.WakeUp, 1.3f, NearFeet).Feels(Feeling.Tired),
                    Friend("dad", 0, Pose.Jump, .8f, -90).Feels(Feeling.Surprised).Meant().Bobs(0, 60, .2f, .5f).Bobs(0, 60, .9f, .5f).Bobs(0, 60, 1.6f, .5f),
                    Pic(Coffee, -430, 200, 300).Turns(360, .2f, 1.5f), Pic("💨", 430, 60, 300).Comes(.3f)),
                "Now he can't stop jumping!"),
            ("Kitten wants a little box with a straw. Meow!", "juice", Guest("Kitten", Friend(Kitten, 0, Pose.Beg, 1.4f, NearFeet), Friend(Kitten, 0, Pose.Hold, 1.4f, NearFeet, wears: Juice).Feels(Feeling.Laughs)), "Kitten! That isn't a hat."),
            ("Bear wants something cold with bubbles in it!", "lemonade", Guest("Bear", Friend("bear", 0, Pose.Beg, 1.35f, NearFeet).Feels(Feeling.Hungry),
                [Friend("bear", 0, Pose.Drink, 1.35f, NearFeet, Soda), .. Enumerable.Range(0, 6).Select(i => Pic("🫧", i * 90 - 220, 0, 230).Comes(.2f + i * .15f).Moves(i * 300 - 750, 300 - i % 2 * 200, .3f + i * .15f, 1))]), "Hic! There are bubbles in Bear, too."),
        ];
        // An answer is the card's name and the guest's name with a comma between, as in
        // "tea,Grandma". The first must equal a card's _identifier, the second the Name of the
        // guest's group. dragItems and dragItemList run in the order of drinks; problems, replies
        // and replyClips run in the order of asked.
        var part = new C6_L09_V2_quiz
        {
            dragMode = ITemDragDropMode.SlotItemShowAndReturn,
            dragItems = [.. drinks.Select(d => new Card { _identifier = d.Name })],
            dragItemList = [.. drinks.Select(d => Loose(d.Name, d.Picture, size))],
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Drink},{a.Guest.Name}"))],
            replies = [.. asked.Select(a => a.Reply)],
            replyClips = Spoken(asked.Select(a => a.Reply)),
        };
        // Handed over in the order of asked, so that the places line up with the questions.
        PlacesFor(part, [.. asked.Select(a => a.Guest)]);
        // One home for each card, in the order of drinks, which differs from the order of the
        // questions. So the loop below looks the home up by the drink's name: milk is asked for
        // second but is number 3. A name that isn't among the drinks gives -1 and throws there.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, i * 480 - 480, -205))];
        // Who drinks it has it in the hand, and it is gone from the bar.
        foreach (var a in asked) a.Guest["right"].Add(CloseUps.Gone(homes[Array.FindIndex(drinks, d => d.Name == a.Drink)]));
        // The guests come first and the bar after them, so that the bar hides their feet and the
        // cards lie on it. Each pair of numbers names the two wrong drinks beside the right one:
        // for tea, number 0, "1,5" brings coffee and water. No pair may hold the right number, and
        // all of them change if drinks is reordered. The third and the sixth question are in the
        // evening.
        return On(Place.Restaurant, Scene(part,
            WithEachQuestion(asked.Select((a, i) => View(new(Place.Restaurant, i % 3 == 2 ? Mood.Evening : Mood.Day), 1.3f + i % 2 * .3f, i * 130 - 320, 60, a.Guest))).Fill(),
            Flat("front", 0, -440, 1960, 300, "#A8683F", 0), Flat("top", 0, top - 90, 1960, 190, "#E3AE78", 0),
            AsOne(homes), FewAtOnce.Of(part.dragItemList, homes, 3, ["1,5", "4,5", "3,4", "0,2", "3,5", "4,5"])));
    }

    // The glasses are empty, and the guests are there.
    public Node V3()
    {
        // The height of the table on the story pages. The question pages use high instead, so the
        // two can be moved apart from each other.
        const float top = -285;
        // Whoever sits at another table sees another corner of the café.
        static Node Corner(int i, params IEnumerable<IPiece?> with) => View(new(Place.Restaurant, i % 2 == 0 ? Mood.Day : Mood.Evening), 1.3f + i % 3 * .2f, i % 4 * 120 - 180, 60, with);
        // The pieces overlap on purpose: the surface, 190 high around top - 85, ends at top - 180,
        // and the thin edge is laid exactly there to cover the seam with the front.
        static Node LongTable(float top = top) => AsOne(Flat("front", 0, top - 420, 1960, 500, "#A8683F", 0), Flat("top", 0, top - 85, 1960, 190, "#F0BE84", 0), Flat("edge", 0, top - 180, 1960, 24, "#C98E5C", 0));
        // With high at -180 the surface reaches from -360 to -170. foot lies inside that band, so
        // the glasses stand on the table and not on its front.
        const float high = -180, foot = -335;

        // The height of the feet depends on the guest's build, so that heads of very different
        // sizes still show above the table. Zarir wears the hat in every round he sits in, also as
        // a bystander, because the last question finds him by it.
        static Node Sits(float x, string who, Pose pose, Feeling feels, Sprite? holds = null) =>
            Friend(who, x - 60, pose, who == Elephant ? 1.5f : 1.25f, who switch { Elephant => -270, "mouse" => -290, "mei" => -340, _ => -390 }, holds, who == "zarir" ? "🎩" : null).Feels(feels);

        // Milk stays on her lip.
        static Node Moustache(Node who) => who.OnFace(Pic("milk moustache", 0, 0, 0), .2f, .5f);

        // A glass, a bucket or a thimble stands in front of everybody.
        static IEnumerable<IPiece?> Stands(float x, string who, string drink, int full)
        {
            // The sizes are clues, not decoration: the questions speak of the tall glass and of
            // the guest for whom a drop is enough. Everything in front of a guest is measured from
            // this number.
            var glass = who switch { "mouse" => 130, "fox" => 400, _ => 270 };
            // The elephant gets no straw, since the reply says that he doesn't need one.
            if (who != Elephant) yield return Pic("straw", x + 150 + glass * .1f, foot + glass * .86f, glass);
            // The middle lies .46 of the size above foot, so a glass of 130 and one of 400 both
            // seem to stand on the same line. The bucket looks the same whether full or empty.
            yield return who == Elephant ? Pic("🪣", x + 130, foot + 135, 300) : Pic(Glass(drink, full), x + 150, foot + glass * .46f, glass);
            if (who == "fox") yield return Pic("🍋", x + 230, foot + 365, 130);
            // As the bucket itself doesn't change, the splash is what shows that it has been
            // filled.
            if (who == Elephant && full > 0) yield return Pic("💦", x + 130, foot + 320, 260).Comes(.2f);
        }

        // Makes one question page with three seats. others are the two wrong guests from left to
        // right, and at, from 0 to 2, is the seat that the right one takes between them: with at
        // 2, Elephant and rabbit sit at -585 and 0, and Mei at 585.
        static QuestionPage Thirsty(string line, string who, string drink, Pose enjoys, Feeling feels, string reply, int at, params IReadOnlyList<string> others)
        {
            // A copy, because the list passed in can't be inserted into.
            List<string> guests = [.. others];
            guests.Insert(at, who);
            static float X(int i) => i * 585 - 585;
            // Nobody smiles or holds anything yet, so no face gives the answer away. The order is
            // that of guests, and wait[i] below relies on it.
            Node[] wait = [.. guests.Select((name, i) => Sits(X(i), name, Pose.Stand, Feeling.None))];
            // Sits on the same seat as the waiting picture, so that the change seems to happen on
            // the spot. Only who drinks has the glass in the hand; who holds something has the
            // mirror, as Mei does for her moustache.
            var glad = Sits(X(at), who, enjoys, feels, enjoys switch { Pose.Drink => Glass(drink), Pose.Hold => "🪞", _ => null });
            glad = Later(AsOne(who == "mei" ? Moustache(glad) : glad));
            // The length of the line picks the backdrop, so a changed text may change it: 41
            // letters and signs give evening, size 1.7 and a shift of -60. The table follows the
            // guests in order to cover them, and the glasses follow the table. Every spot starts
            // with an empty glass. The right one also gets the link from waiting to glad and a
            // glass filled to 85, except when the guest drinks, as the full glass is then in the
            // hand.
            return new(line, who, Corner(line.Length,
            [
                .. wait, glad, LongTable(high),
                .. guests.Select((name, i) => name == who
                    ? Spot(name, X(i), 0, 540, 820, AsOne(Stands(X(i), name, White, 0)), [new Follows { before = wait[i], then = glad }, .. enjoys == Pose.Drink ? [] : Stands(X(i), name, drink, 85)])
                    : Spot(name, X(i), 0, 540, 820, AsOne(Stands(X(i), name, White, 0)))),
            ]), reply);
        }

        // Six entries in each, as many as there are questions below; a new question needs one more
        // in both.
        var part = new C6_L09_V3_quiz();
        (part.identi, part.identi2) = ([.. Enumerable.Repeat("right", 6)], [.. Enumerable.Repeat("empty", 6)]);
        // The pages after the quiz tell how the party begins: five clean glasses, then straws that
        // appear at .3, .8, 1.3 and 1.8 while Mouse walks past, then the guests, who start far
        // outside on the right and run in. They end with empty glasses, which is where the
        // questions start.
        return SteppedTale.Then(new Intro_C6_L09(), By(part, () => AskOnPages(Place.Restaurant, "zarir",
                Thirsty("Rabbit says, \"Can I have some carrot juice?\"", "rabbit", Orange, Pose.Cheer, Feeling.Happy, "Here you are. It's as orange as a carrot.", 0, "fox", "mouse"),
                Thirsty("Mei wants milk, and she wants a moustache, too!", "mei", White, Pose.Hold, Feeling.Happy, "Look in the mirror, Mei!", 2, Elephant, "rabbit"),
                Thirsty("Who has the tall glass with a lemon on it? Fill it!", "fox", "#FFE76A", Pose.Head, Feeling.Sour, "Sour! Fox is drinking with one eye closed.", 1, "mei", "mouse"),
                Thirsty("One customer is so small that a drop fills her glass.", "mouse", Red, Pose.Cheer, Feeling.Happy, "One drop, and it's full.", 2, "fox", "zarir"),
                Thirsty("One customer is drinking out of a bucket.", Elephant, Blue, Pose.Cheer, Feeling.Happy, "He doesn't need a straw. He has a trunk!", 0, "fox", "zarir"),
                Thirsty("And who has the tall black hat? He's thirsty, too.", "zarir", Brown, Pose.Drink, Feeling.Content, "Ah! Chocolate milk, and no sneeze today!", 1, "mouse", Elephant))),
            ("", "I'm having a party in my café.", View(Place.Restaurant, 1.3f, 0, 60, Friend("zarir", 0, Pose.Dance, 1.45f, -430), Big("🎈", -560, 100, 480), Big("🎈", 600, 130, 430))),
            ("", "The glasses are clean, and the table is ready.", View(Place.Restaurant, Mood.Day, 1.4f, LongTable(), AsOne(SideBySide(5, 350).Select(x => Pic(Empty, x, top + 170, 400))), Pic("✨", 380, 350, 200).Comes(.6f))),
            ("", "Mouse is putting a straw in every glass.", View(Place.Restaurant, Mood.Day, 1.4f, [LongTable(), .. new[] { -630f, -210, 210, 630 }.SelectMany((x, i) => new[] { Pic("straw", x + 40, top + 330, 400).Comes(.3f + i * .5f), Pic(Empty, x, top + 170, 400) }),
                Friend("mouse", -430, Pose.Carry, .95f, top, "straw").Walks(420, .2f)])),
            ("", "<by=fox>Can I have a drink now, please?",
                View(Place.Restaurant, 1.5f, 200, 60, Friend("fox", -480, Pose.Beg, 1.4f, -430).FacingRight().Feels(Feeling.Hungry), Table(0, -430, 330, 200, "#FFF3D6"),
                    Pic("straw", 30, 40, 300), Pic(Empty, 0, -80, 300), Friend("zarir", 480, Pose.Refuse, 1.4f, -430))),
            ("", "Oh no! The glasses are all empty, and here are the guests!", View(Place.Restaurant, 1.3f, -200, 60, Friend("zarir", -640, Pose.Shoulders, 1.3f, -430).Feels(Feeling.Scared),
                Friend("rabbit", 1250, Pose.Run, 1.2f, -430).Walks(-130), Friend("mei", 1600, Pose.Run, 1.2f, -430).Walks(260), Friend("fox", 1950, Pose.Run, 1.2f, -430).Walks(680))));
    }
}
