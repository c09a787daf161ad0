/*
 * Builds six quizzes as trees of nodes: choosing advice, sorting rubbish, typing words, yes or no,
 * finding two things and picking a window. Each quiz method lists its questions with their scenes,
 * hands them with the answers to a part or a helper, and returns the tree with its opening scene.
 * Answers are matched by a card's name or by its place in a list, so names and order must agree.
 * Paint registers drawn pictures under names when the module loads, and the quizzes ask for them
 * by name. Scene positions count from the middle with y upwards, but y runs downwards in path
 * strings.
 */
namespace Kestova.Camps;

// The robot learns a lot, and goes to the fair.
public sealed partial class C11_L25
{
    /// <summary>
    /// Five friends have a problem, and one of three pieces of advice helps. Acts builds the page
    /// with an empty "choices" group between the problem and its solution; the loop further down
    /// puts the three cards into it. The pieces given to Acts after the bracketed list show what
    /// the right advice leads to.
    /// </summary>
    static Node GoodAdvice()
    {
        (string Who, string Line, (string Do, Sprite Picture)[] Advice, Node Page)[] asked =
        [
            ("bear", "Hic! I've got hiccups. Hic!", [("drink water", "glass of water"), ("eat a chilli", "🌶️"), ("eat cake", "🍰")],
                Acts(new(Place.Kitchen, Mood.Night), [Friend("bear", -500, Pose.Mouth, 1.42f, -430).Feels(Feeling.Surprised).Bobs(0, 40, .3f), Pic("🫧", -60, 270, 260), Table(500, -430, 900, 200)],
                    Friend("bear", 0, Pose.Drink, 1.45f, -430, "glass of water"))),
            ("fox", "The television is talking to an empty sofa.", [("turn it up", "🔊"), ("wake it up", "⏰"), ("turn it off", "remote-control")],
                Acts(new(Place.LivingRoom, Mood.Night), [Pic("🛋️", -150, -110, 560), Pic("📺", -640, -140, 620).Wobbles(4, .3f).Wobbles(4, 1), Pic("💬", -300, 260, 280), Table(500, -430, 900, 200)],
                    Pic("🛋️", -540, -130, 800), Pic(Off, 260, -70, 760), Pic("💤", -110, 260, 260).Comes(.1f))),
            ("rabbit", "A stranger is asking me where I live.", [("invite him", "🫖"), ("send a photo", "📷"), ("tell your parents", Parents)],
                Acts(new(Place.Garden, Mood.Evening), [Friend("🕵️", -130, Pose.Ask, 1, -430).Mirrored(), Pic("gate", -440, -277, 440).Floating(), Friend("rabbit", -760, Pose.Shrug, .95f, -430).Feels(Feeling.Worried)],
                    Friend("🕵️", 640, Pose.Shrug, 1.05f, -430).Feels(Feeling.Surprised), Pic("gate", 260, -277, 440).Floating(),
                    // Nobody gets past them.
                    Friend("rabbit", -410, Pose.Refuse, 1.05f, -430, wears: "👒").FacingRight().Feels(Feeling.Angry), Father(-60, 1.07f, -430), Friend("rabbit", -740, Pose.Cheer, .75f, -430))),
            ("pip", "Ouch! My nose is red, and the sun is hot.", [("wear a scarf", "🧣"), ("wear a hat", "👒"), ("wear gloves", "🧤")],
                Acts(new(Place.Beach), [Landscape(Place.Bedroom, 1.3f, 0, 60), Sunburnt(Pose.Shoulders).Feels(Feeling.Worried)],
                    Sunburnt(Pose.Stand).Feels(Feeling.Happy).Behind(AsOne(Oval(0, 50, 200, 120, "#7A3A1028"), Pic("👒", 0, 192, 380)).Sized(1.35f), 0, 1), Pic("☀️", 330, 100, 520))),
            ("fox", "Oh no! I've stepped on Mouse's tail.", [("apologise", "💐"), ("run away", Doing("fox", Pose.Run)), ("laugh", "😂")],
                Acts(new(Place.Park, Mood.Evening), [Friend("fox", -640, Pose.Head, 1.25f, -430), Friend("mouse", -170, Pose.Cry, 1.3f, -430)],
                    AsOne(Friend("fox", -560, Pose.Promise, 1.4f, -430), Friend("mouse", 80, Pose.Hold, 1.5f, -430, "💐").Feels(Feeling.Happy), Pic("🩹", 305, -205, 105), Pic("❤️", -240, 240, 220).Comes(.3f)).At(170, 0))),
        ];
        // In the order of the questions. Each entry must be spelled exactly like one "Do" text of
        // its question, because that text becomes the card's name. The same array also gives the
        // closing sentences, so the answer and the sentence can't drift apart.
        string[] right = ["drink water", "turn it off", "tell your parents", "wear a hat", "apologise"];
        var part = new TestOneTapPart2 { _Answers = right, tapDelay = 2.2f, correctDelay = 2.2f };
        // The number q ties a page to its answer, and it also sets the height of the cards:
        // questions 0 and 1 have a table in their scene, so their cards stand 115 above Ground.
        // Whoever reorders the questions has to change this test, too.
        foreach (var (q, a) in asked.Index())
        {
            // Two rooms have a table for them.
            a.Page["choices"].With([.. a.Advice.Select((advice, i) => Thing(advice.Do, advice.Picture, i, q < 2 ? Ground + 115 : Ground).Calls(part.OnCardClick))]);
            // The sentence goes into the page's "then" node with the rest of the solution. For q =
            // 0 it reads "You should drink water.", so an answer has to fit grammatically after
            // "should".
            a.Page["then"].Add(Sign($"You should {right[q]}.", 420, 470, 64));
        }
        // Lines, pages and speakers are three lists taken from the same array, and position alone
        // holds them together. The pages must have their cards by now. The loop changed them in
        // place: a tuple is copied, but the copy refers to the same node.
        return Asked(part, [.. asked.Select(a => a.Line)], Own(part, asked.Select(a => a.Page)))
            .AskedBy([.. asked.Select(a => a.Who)])
            .Opens(("owl happy", "Now teach the robot to help. What should our friends do?", Page(Place.Park,
                Friend("owl", -430, Pose.Explain, 1.35f, -430),
                Robot(330, Pose.Listen, 1.25f, -430))));

        // A card is a picture standing on the given ground with its words on a sign above it. The
        // name does three jobs: it is the card's name, the text of the sign and what is spoken.
        static Node Thing(string name, Sprite picture, int at, float ground)
        {
            // The sign is made at 0, 0 first, since its width depends on the words and is needed
            // to place it.
            var sign = Sign(name, 0, 0, 60);
            // The sign is centred over its picture unless it would pass x = 940 on the right; then
            // it moves left by just as much as it sticks out. With the picture at 700 and a sign
            // 600 wide, 940 - 300 - 700 = -60, so it moves 60 to the left. Math.Min with 0 keeps
            // it from moving to the right when there is room.
            return Speaking(Beside(name, picture, at, ground), name, "robot", sign.At(Math.Min(0, 940 - sign.Width / 2 - BesideAt(at)), 215));
        }

        // Pip with a red nose. The problem and the solution both call this, so he has the same
        // place and size in both, and only pose, feeling and hat differ. The nose is fixed to the
        // figure by fractions and not by page coordinates, so it needs no new numbers for another
        // pose.
        static Node Sunburnt(Pose pose) => Friend("pip", -420, pose, 1.35f, -430).Behind(AsOne(Cut("M -34 -16 L 38 -16 L 6 30 Z", 26, "#FF4A40", "#D91E2E")), .17f, .95f);

        // The order is the order of drawing: the problem lies at the back, the cards before it,
        // and the solution on top of both. The solution gets the place and mood of the problem, so
        // the friends seem to stay where they are. "choices" must keep its name, because
        // GoodAdvice looks it up.
        static Node Acts(Backdrop place, Node[] before, params Node[] after) => Page(place, [.. before, Group("choices", 0, 0, 0, 0), Alive(new(place.Place, place.Mood), after)]);
    }

    // The bins are hungry, and whoever gets the right thing does something with it.
    static Node WhichBin()
    {
        (string Name, Color Top, Color Bottom)[] bins =
        [
            ("paper", "#5AA7F2", "#2F6FC9"),
            ("glass", "#62CF76", "#2F9A4A"),
            ("food", "#B98255", "#7C5232"),
            ("metal", "#FFD44F", "#E0A41F"),
        ];
        // The lid is up, and what it eats sticks out of its mouth.
        Node Bin(int kind, float x, float y, float size, params IEnumerable<IPiece?> eats)
        {
            // The kind is a position in bins: 0 is paper, 1 glass, 2 food and 3 metal. The same
            // number picks the bin's place from the array "at", so both arrays need the same order
            // and length.
            var (name, top, bottom) = bins[kind];
            // The mouth is drawn first, then what is eaten, then the body, which therefore hides
            // the lower end of the food. Everything is measured from the foot of the bin and grows
            // with its size. That is why Put starts its picture at -x: in a bin at x = -480 and y
            // = -430, the local point (480, 900) is (0, 470) in the scene, the middle of the page
            // near its top.
            return Group(name, x, y, 0, 0,
            [
                Box(0, size, size * .8f, size * .52f, size * .1f, top.Lighter(.15f), bottom), Pic("👀", 0, size * 1.27f, size * .38f),
                Oval(0, size * .76f, size * .78f, size * .2f, "#7A2438"), Oval(0, size * .72f, size * .5f, size * .12f, "#F2668A"),
                .. eats,
                .. new[] { -.26f, .26f }.Select(side => Oval(size * side, size * .04f, size * .16f, size * .16f, "#3A3F52")),
                Cut($"M {Point(-size * .42f, 0)} L {Point(size * .42f, 0)} L {Point(size * .33f, size * .7f)} L {Point(-size * .33f, size * .7f)} Z", size * .06f, top, bottom).At(0, size * .76f),
                Box(0, size * .74f, size * .9f, size * .09f, size * .04f, top.Lighter(.2f), top),
                Panel("sign", 0, size * .38f, size * .72f, size * .34f, Color.White, Text(name, size * .2f, 0, 0, size * .7f, weight: 800)),
            ]);
        }
        // Middles of the four bins from left to right. The standing bins, the areas to drop on and
        // the bins that replace them after an answer read this one array, so a bin and its area
        // move together.
        float[] at = [-645, -215, 215, 645];
        // These nodes are kept because Put has to name the very bin that Instead replaces. The bin
        // that takes its place is built with the same -135 and 390; if one of them is changed
        // alone, the bin jumps when it is fed.
        Node[] waiting = [.. at.Select((x, i) => Bin(i, x, -135, 390))];
        // One place for each thing to be thrown away. The first argument of Put is a position in
        // this array, and the scenery between the questions runs through it in the same order, so
        // the calls of Put have to be numbered 0 to 4 as they are listed.
        Backdrop[] places = [new(Place.Garden), new(Place.Park), new(Place.Street), new(Place.Farm, Mood.Evening), new(Place.Hills, Mood.Night)];
        // It flies into the mouth as large as it is, and then something comes of it. An empty skin lies on top.
        Bring Put(int number, string line, string name, Sprite picture, int kind, float x, params Node[] comes) => new(line, name, picture, (at[kind], 105, 420, 560),
            AsOne(new Instead { of = waiting[kind] }), Bin(kind, at[kind], -135, 390),
            AsOne([
                Landscape(places[number], 1.4f, 0, 80),
                Bin(kind, x, -430, 620, Pic(picture, -x, 900, 430).Moves(50, name == "banana skin" ? 640 : 540, .1f, .5f).Turns(16, .1f, .5f)),
                .. comes,
            ]).Leaves(2.3f));
        // Kept in a variable because its cards are read again after Brings, when each of them gets
        // its turn between the wheels. That step can't be moved before Brings, which is what
        // receives the five things.
        var part = new TestDropPart();
        // The five equal vectors belong to the five calls of Put; a sixth thing needs a sixth
        // vector, a sixth place and its own number. They may be equal because the things are shown
        // one after another. In the scenery, i == 3 is the farm: it alone gets a pot of soup, as
        // the question about the tin comes next.
        var group = part.Brings(Place.Garden,
            [
                // They ride to wherever the robot has been.
                WithEachQuestion(places.Select((place, i) => AsOne(Landscape(new(place.Place, place.Mood), 1.25f, 0, 110), i == 3 ? Pic(Soup, -360, -300, 260) : null))),
                .. new[] { -690f, 690 }.Select(x => AsOne(Oval(x, -280, 270, 270, "#4A5578", "#343C5A"), Oval(x, -280, 165, 165, "#FFD36B", "#F2A93B"), Oval(x, -280, 54, 54, "#4A5578"))),
                Plank(0, -150, 1760, 70),
                .. waiting,
            ], 390, Enumerable.Repeat(new Vector2(0, -255), 5),
                Put(0, "I've read my newspaper.", "newspaper", "🗞️", 0, -480,
                    Friend("owl", 560, Pose.Head, 1.3f, -430).Feels(Feeling.Surprised), Plane(100, 190, 1.2f, 8), Plane(520, 330, 1, -6), Plane(170, -170, .9f, 20)),
                Put(1, "Somebody could slip on this banana skin!", "banana skin", "banana-skin", 2, -470,
                    Friend("🪱", 90, Pose.Cheer, 1.5f, -430).Comes(.6f), Friend("🪱", 560, Pose.Dance, 1.65f, -430).Comes(.8f)),
                Put(2, "The jam is gone, and the jar is broken.", "jam jar", "broken jar", 1, 540,
                    Table(-470, -430, 820, 230), AsOne(SideBySide(4, 190).Select((x, i) => Pic(Dyed("vinegar", Strong[i]), x - 470, -10, 400 - i * 30).Wobbles(6, .5f + i * .2f, .1f))), Pic("🎵", -560, 300, 200).Comes(.7f), Pic("🎶", -160, 300, 240).Comes(1), Friend("mouse", 90, Pose.Dance, 1.05f, -430)),
                Put(3, "The soup is in the pot. Where does its tin go?", "soup tin", SoupTin, 3, 520,
                    // Empty tins are drums, too.
                    Robot(-330, Pose.Drum, 1.3f, -390), Pic(SoupTin, -760, -270, 330), Pic(Soup, 90, -250, 380)),
                Put(4, "My parcel came in this cardboard box.", "cardboard", FlatBox, 0, -450,
                    Group("rocket", 370, -300, 0, 0, Pic("🔥", 0, -330, 260).Turned(180), Pic("cardboard-rocket", 0, 0, 640)).Moves(370, 120, .5f, .8f)));
        // One thing at a time lies between the wheels.
        group.Add(new AFewAtATime { things = [.. part.cards.Select(card => card.Node)], now = [.. part.cards.Select((_, i) => $"{i}")], places = [default] });
        // The opening builds bins of its own rather than borrowing those that wait in the quiz.
        // They stand 385 apart, at -420, -35, 350 and 735, which leaves the left edge to the owl
        // at -795.
        return group.Opens(("owl worried", "My garden! Help me to tidy up. Which bin is it?", Page(Place.Garden,
                Friend("owl", -795, Pose.Hold, .95f, -430, "🗞️"),
                // They are hungry.
                AsOne(bins.Select((_, i) => Bin(i, i * 385 - 420, -390, 405))))));

        // Folded from what one has read.
        static Node Plane(float x, float y, float size, float turn) => AsOne(
            Cut("M -170 -40 L 190 30 L -110 90 Z", 6, "#FFFFFF", "#DCE4F0"), Cut("M -170 -40 L 190 30 L -60 50 Z", 6, "#F4F7FC", "#B9C6DA"), Stroke("M -110 -6 L 60 28 M -120 14 L 0 32", 7, "#8A96AE")).Sized(size).Turned(turn).At(-420, 100).Moves(x, y, .5f, .7f);
    }

    /// <summary>
    /// Names of pictures. Except for Piano, Paint registers a drawing under each of them, and a
    /// scene finds it by the same string; a constant keeps both ends equal. Aah and Pinched aren't
    /// the words that are typed: those are "tongue" and "skin", and they are passed separately.
    /// </summary>
    const string Aah = "open mouth", Pinched = "pinched cheek", Parents = "mum and dad", Tap = "tap on a basin", Rinsed = "rinsed hands", Ramp = "wooden ramp", Dripping = "dripping snowman", Melted = "melted snowman",
        DryBeans = "dry cocoa beans", OnePiece = "one piece of chocolate", Open = "open bottle", Foaming = "foaming bottle",
        Off = "television that is off", Dark = "computer without electricity", FlatBox = "flat box", Kennel = "dog in its kennel", Wires = "wires in a tummy", SnowHat = "snowman's hat", Tram = "tram on rails", Spoon = "spoon in a mug", Pencil = "pencil in a mug", Toothbrush = "toothbrush in a mug", Piano = "scenery/small piano", Quiet = "hair dryer without wind",
        Yellow = "yellow feather", Visit = "bee at a tulip", Asleep = "tired bee", Rising = "cloud above a puddle", SoupTin = "tin of soup", Soup = "pot of soup", SwitchedOff = "switch that is off";

    /// <summary>
    /// The mixed paint, the robot's shoes and his footprints share this colour, so that one sees
    /// where he has stepped. It is made from a string by a conversion, so it can't be a const.
    /// </summary>
    static readonly Color Green = "#4CBF5C";

    /// <summary>
    /// He is the rabbit in other clothes and a hat. The garden scene and the picture called Parents
    /// both take him from here, so he looks alike on the card and behind the gate. Note the order
    /// of the numbers: size comes before y, as in Friend.
    /// </summary>
    static Node Father(float x, float size, float y) => Friend("rabbit", x, Pose.Stand, size, y, wears: "🎩").Dressed("#3F8FD9", "#3B4F86", shoes: "#7A4A26");

    // The robot has wires in it. And you?
    static Node InsideYou()
    {
        // A question has a clue, the word to type and a scene. The word is written twice, once as
        // the answer and once for Seen, which makes the letter keys from it; if the two differ,
        // the keys no longer spell the answer. The number after the friend is the height at which
        // the robot looks into the body.
        var group = TypesOn(
                ("It says boom, boom.", "heart", Seen("heart", "❤️", new(Place.LivingRoom, Mood.Evening), Friend("bear", -580, Pose.Shoulders, 1.4f, -430), -74, Pic("🥁", 290, 250, 230).Comes(.1f))),
                ("You think with it.", "brain", Seen("brain", "🧠", new(Place.Classroom), Friend("owl", -580, Pose.Think, 1.4f, -430), 270, Pic("💡", 290, 270, 190).Comes(.1f))),
                ("It's red, and it runs round your body.", "blood", Seen("blood", "🩸", new(Place.Playground), Friend("fox", -590, Pose.Run, 1.3f, -430), -140, Pic("👟", -90, 40, 130).Comes(.1f), Pic("👟", 80, 40, 130).Comes(.2f))),
                ("You show it to the doctor: aah!", "tongue", Seen("tongue", Aah, new(Place.Hospital, Mood.Evening), AsOne(Friend("👨🏻‍⚕️", -785, Pose.Stand, 1.05f, -430), Friend("jun", -400, Pose.Stand, 1.2f, -430).Behind(AsOne(Oval(0, 0, 84, 70, "#7A1C34", "#9C2B48"), Box(0, -34, 46, 72, 23, "#FF8FA8", "#F0446F")).Sized(1.2f), .2f, .95f)), -30, Pic("🍦", 300, 230, 250).Comes(.1f))),
                ("You were born in it, and it still fits!", "skin", Seen("skin", Pinched, new(Place.Bathroom, Mood.Night), AsOne(
                    Friend("👶🏻", -580, Pose.Cheer, 1.75f, -410).Wears(Clothes.Bathing),
                    // The foam is all that he wears.
                    Cut("M -330 0 H 330 Q 310 230 190 250 H -190 Q -310 230 -330 0 Z", 24, "#FFFFFF", "#BFD3EA").At(-580, -160),
                    AsOne(Enumerable.Range(0, 7).Select(i => Oval(i * 92 - 856, -120 + i % 2 * 26, 150, 140, "#FFFFFF", "#D3E6F5")))), 60, Pic("👶", 290, 250, 230).Comes(.1f))))
            .Opens(("robot happy", "I've got wires in my tummy. What have you got? Write the word!", Page(Place.Hospital,
                Robot(-330, Pose.Cheer, 1.3f, -430).Dressed(front: Wires),
                Pic("wire", 430, -180, 500))));
        // There is room for large letters.
        var part = group.Get<TestInputPart>()!;
        // The helper has built the input already, so it is changed afterwards. The exclamation
        // marks only silence the compiler: if TypesOn made no such part, this fails with a null
        // reference as soon as the quiz is built.
        var field = part._Inputs[0];
        // The box around the field is moved and not the field itself, which goes along as its
        // child. Together with the button it shifts 350 to the right, towards the robot's screen
        // at x = 290.
        foreach (var piece in new[] { field.Node.Parent!, part.submitButton! }) piece.Position += new Vector2(350, 0);
        (field.FontSize, field.Node.Size, field.Node.Parent!.Size) = (LetterKeys.Size, new(-2 * LetterKeys.Edge, 28), new(720, 116));
        // The robot reads them.
        field.Node.Get<ReadsAlong>()!.Enabled = false;
        field.Node.Parent.Add(Text("", LetterKeys.Size, 0, 0, 600, color: Color.SoftInk, align: Align.Left));
        return group;

        // The robot looks into everybody, and all of its face is a screen now.
        static Node Seen(string word, Sprite picture, Backdrop place, Node who, float at, params IEnumerable<IPiece?> then)
        {
            // Middle of the robot's face. The solution is one group moved to this x, so a picture
            // in it that belongs on the body must take it off again: for a body at -580, -580 -
            // 290 = -870 inside the group is -580 on the page.
            const float screen = 290;
            // In the scene for "tongue" the patient stands at -400 beside the doctor, and only his
            // mouth matters, so the spot is further right and smaller. The other friends stand at
            // about -580.
            var (body, lens) = word == "tongue" ? (-400, 160) : (-580, 230);
            // Made before the panels because each of them calls its Push. The keys are the word
            // without its first letter, backwards: "heart" gives t, r, a, e. A letter that comes
            // twice gets two keys, so "blood" gives d, o, o, l.
            var keys = new LetterKeys();
            // What it is shows when the word is there.
            var unknown = Text("?", 330, screen, 200, 300, color: "#6FD3F2", weight: 800);
            // The beam starts at the right edge of the lens and opens to x = -160, the left edge
            // of the face (290 - 900 / 2). For "heart" it starts at -580 + 115 = -465. The height
            // is negated since path strings count downwards, and invariant formatting keeps a
            // decimal comma out of the path. For "skin" and "tongue" the lens and the shining
            // picture are left out as null, because both can be seen from outside.
            return View(place, 1.3f, 0, 60, who,
                // One sees them without looking inside.
                word is "skin" or "tongue" ? null : Oval(body, at, lens, lens, "#FFF6D0B0").Edged(10, "#6FD3F2"),
                Cut(FormattableString.Invariant($"M {body + lens / 2} {-at} L -160 -385 L -160 135 Z"), 0, "#BFEFFF60"),
                AsOne(new[] { -1, 1 }.Select(side => AsOne(Box(screen + side * 478, 270, 18, 240, 9, "#F2385F"), Oval(screen + side * 478, 385, 62, 62, "#FF6B86", "#D92B4E"), Box(screen + side * 464, 110, 80, 260, 40, "#FF6B86", "#D92B4E")))),
                Box(screen, 105, 900, 640, 90, "#E9EEF7", "#AEBBD2"), Box(screen, 105, 840, 580, 66, "#23406F", "#122445"),
                Pic("soft light", screen, 195, 560), unknown,
                Group("letters", screen, -90, 0, 0, [keys, .. SideBySide(word.Length - 1, 162).Zip(word[1..].Reverse(), (x, letter) =>
                    Panel($"{letter}", x, 0, 150, 150, "#FFE2A0", Text($"{letter}", 110, 0, 6, 140, 150, weight: 800), WrongSign(120)).Calls(keys.Push))]),
                LeadsTo([new Instead { of = unknown }, word is "skin" or "tongue" ? null : Pic(picture, body - screen, at, lens * .7f).Shining(), Pic(picture, 0, word == "skin" ? 225 : 190, word == "skin" ? 500 : 370), .. then]).At(screen, 0));
        }
    }

    /// <summary>
    /// A statement comes with its truth, the robot's reply and a page. The page shows how things
    /// are before, and what stands in its LeadsTo shows what really happens, for false statements
    /// as well as for true ones.
    /// </summary>
    static Node IsItTrue()
    {
        // This and the next few pieces have variables because they are replaced in the solution:
        // Instead needs the same node that stands on the page. A second Friend("fox", …) with
        // equal numbers would be a different node.
        var fox = Friend("fox", -480, Pose.Hold, 1.25f, -430, "🏀");
        // The middle pot starts in the light grey of the pot itself, so it looks unpainted. Its
        // place, -480, is repeated by the green pot that replaces it, and the robot's place, 330,
        // by the robot with green shoes.
        var (painter, mixed) = (Robot(330, Pose.Explain, 1.1f, -430), Paint(-480, "#E3E8F2"));
        // Three cubes below and two above when y counts upwards, 170 apart, with the upper row
        // shifted by half of that (85). They are one node, so a single Instead takes them all away
        // when the ice melts.
        var ice = AsOne(new (float X, float Y)[] { (-40, -70), (130, -70), (300, -70), (45, 75), (215, 75) }.Select(cube => Pic("🧊", cube.X, cube.Y, 205)));
        var snowman = Pic("⛄", -230, -40, 800);
        // It covers the whole page, and the last two digits of its colour are the opacity: D8 is
        // 216 of 255, so the hidden friends can just be made out. It must come after them in the
        // list, or they would stand in the light.
        var dark = Box(0, 0, 1960, 1120, 0, "#0B1030D8");
        // Listed after the darkness and so drawn over it; otherwise the switch that the question
        // is about would be hard to see.
        var off = Pic(SwitchedOff, 480, 220, 300);
        // The place of LeadsTo in a page matters, too. For the ice it stands before the glass
        // walls, so the water is drawn behind them and seems to be inside. The dots of the
        // bouncing ball rise on a curve that flattens: i = 0 lies at y = -370 on the floor, and i
        // = 8 at -370 + 608 - 140.8 = 97.2, just below the ball at 210.
        var group = By(new C11_L25_V6(), () => TestYesNo(
                ("If you drop a rubber ball, it bounces.", true, "It does. Boing!", Page(Place.Playground,
                    fox,
                    Robot(290, Pose.Ask, 1, -430),
                    LeadsTo(
                        new Instead { of = fox },
                        Friend("fox", -480, Pose.Cheer, 1.25f, -430),
                        // From the ground up, as high as his ears.
                        AsOne(Enumerable.Range(0, 9).Select(i => Oval(-240 + i * 22, -370 + 76 * i - 2.2f * i * i, 30, 30, Color.White))),
                        Pic("🏀", -40, 210, 250).Bobs(0, -520, .1f, .4f).Sounds("fx:bounce", .5f)))),
                ("If you mix blue and yellow, you get green.", true, "You do. And green feet!", Page(Place.Classroom,
                    Paint(-785, "#3F97FF"), mixed, Paint(-175, "#FFD23F"),
                    painter,
                    // He has stood in it.
                    LeadsTo(new Instead { of = mixed }, new Instead { of = painter }, Paint(-480, Green), Robot(330, Pose.Cheer, 1.1f, -430).Dressed(shoes: Green),
                        AsOne(new (float X, float Y)[] { (-420, -372), (-290, -402), (-160, -372), (-30, -402), (100, -372) }.Select(step => AsOne(Oval(step.X, step.Y, 76, 34, Green), Oval(step.X - 54, step.Y, 28, 26, Green))))))),
                ("If you heat ice, it gets harder.", false, "No! It melts.", Page(Place.Kitchen,
                    Robot(-660, Pose.Hold, 1.2f, -430, "empty hands"), Pic(Quiet, -530, -215, 400),
                    AsOne(new[] { -200f, -140, -80 }.Select(y => Stroke("M 0 0 Q 35 -44 70 0 T 140 0 T 210 0 T 280 0", 18, "#FF8A2B").At(-450, y))),
                    Table(130, -430, 800, 230),
                    ice,
                    LeadsTo(new Instead { of = ice }, Box(130, -30, 560, 230, 40, "#8FDCFF", "#2F93DB"), Oval(130, 85, 556, 70, "#C4EEFF", "#7CCBF2"), Pic("rubber-duck", 130, 190, 300).Comes(.2f).Bobs(0, 24, .6f, .4f)),
                    // One sees through it.
                    Box(130, 10, 600, 340, 46, "#FFFFFF2A").Edged(12, "#FFFFFFC0"), Box(-130, 40, 20, 200, 10, "#FFFFFFB0"))),
                ("If it gets warm, the snowman grows.", false, "No! He gets smaller.", Page(Place.Park, Mood.Snow,
                    snowman,
                    Pic("☀️", 330, 260, 330),
                    LeadsTo(new Instead { of = snowman }, Oval(-230, -300, 860, 190, "#CDF1FF", "#6FC3EE"), Bare(-230, -300), Pic(SnowHat, -490, -225, 230), Pic(Dyed("🧣", "#3F8FE0"), 40, -250, 220)))),
                ("If you press the switch, the light comes on.", true, "It does. Surprise!", Page(Place.LivingRoom,
                    Friend("bear", -700, Pose.Cheer, 1, -430),
                    Friend("mouse", -300, Pose.Dance, 1.2f, -430),
                    Friend("panda", 90, Pose.Cheer, .9f, -430),
                    dark,
                    off,
                    LeadsTo(new Instead { of = dark }, new Instead { of = off }, Pic("switch", 480, 220, 300), Pic("🎉", -480, 300, 260).Comes(.2f))))))
            .Opens(("robot surprised", "Is that true? Is that true? Yes or no?", Page(Place.Library, Mood.Evening,
                Robot(-330, Pose.Read, 1.3f, -430),
                Friend("owl", 430, Pose.Ears, 1.25f, -430))));
        // The buttons exist once the quiz is built, so this comes last. They are found by the
        // names "yes" and "no", and the label inside by "text".
        foreach (var (answer, thumb) in new[] { ("yes", "👍"), ("no", "👎") })
        {
            // The label makes room: a thumb 182 wide at -92 reaches from -183 to -1, so the left
            // half of the button belongs to it.
            group[answer]["text"].Position += new Vector2(62, 0);
            group[answer].Add(Pic(Dyed(thumb, "#C3CBE8"), -92, 4, 182));
        }
        return group;

        // What is left of him has nothing on.
        static Node Bare(float x, float y) => AsOne(
            Oval(x, y + 70, 210, 180, "#FFFFFF", "#C9DAEE"), Oval(x, y + 205, 150, 138, "#FFFFFF", "#D5E3F3"),
            Oval(x - 26, y + 222, 16, 20, "#2F3350"), Oval(x + 26, y + 222, 16, 20, "#2F3350"), Cut("M 0 -13 L 62 4 L 0 13 Z", 4, "#FF9F3A", "#F57F17").At(x, y + 198),
            Stroke("M -22 0 Q 0 -16 22 0", 7, "#2F3350").At(x, y + 164), Oval(x, y + 100, 16, 16, "#2F3350"), Oval(x, y + 58, 16, 16, "#2F3350"));

        // Within IsItTrue this hides the class's own Paint, which takes no arguments and registers
        // pictures. The colour appears twice, as a band round the pot and as the surface in its
        // opening, which is darker towards one end so that it looks deep.
        static Node Paint(float x, Color color) => Group("pot", x, -195, 0, 0,
            Box(0, 0, 290, 270, 30, "#E3E8F2", "#B4BFD3"),
            Box(0, -20, 290, 135, 0, color),
            Oval(0, 135, 290, 80, "#F4F7FB"),
            Oval(0, 135, 252, 58, color, color.Darker(.1f)));
    }

    // What needs a plug gets a flash, and what needs none shines.
    static Node Electricity()
    {
        // Everything stands where it is at home, as large as it is.
        (string Line, Backdrop Where, Sprite Mark, Node[] Behind, (string Name, Sprite Picture, float X, float Y, float Size)[] Things, Node Who)[] asked =
        [
            ("The kitchen: which two need electricity?", new(Place.Kitchen), "⚡", [Table(480, -430, 880, 270)],
                [("fridge", "fridge", -230, -30, 760), ("kettle", "electric kettle", 200, 10, 360), ("spoon", Spoon, 780, 30, 330), ("banana", "🍌", 500, -10, 330)],
                Robot(-735, Pose.Cheer, 1.1f, -430)),
            ("Bear wants light and a film. Which two need a plug?", new(Place.LivingRoom, Mood.Evening), "⚡", [Table(705, -430, 480, 240)],
                [("television", "📺", 190, -130, 600), ("lamp", "lamp", 810, -25, 340), ("sofa", "🛋️", -500, -10, 900), ("book", "📕", 565, -75, 240)],
                Friend("bear", -690, Pose.Sit, 1.1f, -385)),
            ("Which two on the desk work without electricity?", new(Place.Room, Mood.Evening), "✨", [Table(250, -430, 1370, 250)],
                [("pencil", Pencil, 160, -20, 330), ("notebook", "📓", 800, -20, 310), ("computer", Dark, -170, 40, 500), ("printer", "🖨️", 480, 30, 420)],
                Friend("fox", -735, Pose.Hush, 1.25f, -430)),
            ("Panda is pulling out two plugs. Which two things will stop?", new(Place.Bathroom, Mood.Evening), "💤", [Table(480, -430, 880, 270), Cord("#4A5270", 14, new(705, -80), new(690, -230), new(560, -390), new(0, -415), new(-400, -405), new(-500, -330), new(-495, -40)), Cord("#4A5270", 14, new(-400, -330), new(-700, -400), new(-870, -330), new(-865, -40))],
                [("hair dryer", Quiet, 780, 10, 340), ("washing machine", "washing-machine", -220, -140, 620), ("soap", "rose-soap", 230, -10, 320), ("toothbrush", Toothbrush, 500, 30, 330)],
                AsOne(Friend("panda", -690, Pose.Cheer, 1, -430), AsOne(new[] { -865f, -495 }.Select(x => Pic("🔌", x, 15, 150))))),
            ("I'm waiting in the street. Which two work without electricity?", new(Place.Street), "✨", [AsOne(new[] { -292f, -322 }.Select(y => Box(0, y, 1960, 10, 0, "#E6ECF5", "#77829A")))],
                [("bicycle", "🚲", 735, -230, 440), ("bench", "bench", -700, -200, 560), ("traffic light", "traffic light red", -345, -80, 700), ("tram", Tram, 190, 0, 800)],
                Friend("owl", -660, Pose.Sit, .85f, -380)),
        ];
        // Cards are numbered through all questions, four to each, and the first two things listed
        // in a question are its answers: "0,1", then "4,5", "8,9" and so on. A question with three
        // or five things, or with a right one further back, would break this.
        var part = new TestTwoTapPart { m_Answer = [.. asked.Select((_, q) => $"{4 * q},{4 * q + 1}")], tapDelay = 1.8f, correctDelay = 1.8f };
        // SelectMany keeps the order of the questions and of their things, and the numbers in
        // m_Answer rely on that. The order in which things are drawn is settled separately when
        // the pages are built.
        part.CardList = [.. asked.SelectMany(a => a.Things.Select(thing =>
        {
            // The area to tap is at most 440 wide, so that wide things don't cover their
            // neighbours. Its height ends at the floor, y = -430: for the bicycle at y = -230 with
            // size 440, 860 - 460 = 400 is used, and 200 below -230 is just -430. The mark sits
            // above the thing but no higher than 290, so the fridge, at -30 + 418 = 388, gets it
            // at 290.
            var (name, picture, x, y, size) = thing;
            // What is wide isn't high, and ends at the floor.
            return Playing(name, x, y, Math.Min(size * .8f, 440), Math.Min(size, 860 + 2 * y), Pic(picture, x, y, size), Pic(picture, x, y, size).Wobbles(Tilt(size), .1f, .1f).Wobbles(Tilt(size), .6f, .1f), Pic(a.Mark, x, Math.Min(y + size * .55f, 290), 230).Comes(.05f));
        }))];
        // The number passed on is the one in the whole list and not in the question, as m_Answer
        // counts the same way: the first card of the second question is 4.
        foreach (var (i, card) in part.CardList.Index()) card.Calls(part.OnCardClick, i);
        // What is heavy hardly leaves the ground.
        static float Tilt(float size) => size > 500 ? 1.5f : 5;
        // They stand before whatever is larger.
        string[] depth = ["computer", "printer", "traffic light", "tram", "pencil", "notebook", "bicycle", "bench"];
        // Who sits on an answer isn't in its way.
        foreach (var a in asked) a.Who.Touchable = false;
        // Skip and Take cut the question's four cards out again. They are sorted for drawing: a
        // name missing from depth gives -1 and goes to the back, and equal ones keep their order.
        // In the street this makes traffic light, tram, bicycle, bench. CardList itself stays
        // unsorted, so the answers still fit. The friend comes last and in front, which is why
        // touching him was switched off before.
        return Asked(part, [.. asked.Select(a => a.Line)], Own(part, asked.Select((a, q) => Plain(View(a.Where, 1.3f, 0, 60, [.. a.Behind, .. part.CardList.Skip(4 * q).Take(4).OrderBy(card => Array.IndexOf(depth, card.Name)), a.Who]), a.Where.Place))))
            .Opens(
                ("robot tired", "Why … am … I … so … tired …?", Page(Place.Kitchen,
                    Robot(-130, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Tired),
                    Pic("🪫", 480, -170, 520))),
                ("pip happy", "You need electricity! What else needs it? Find two things.", Page(Place.Kitchen,
                    Friend("pip", -430, Pose.Hold, 1.4f, -430, "🔌"),
                    Robot(430, Pose.Jump, 1.1f, -430),
                    Pic("⚡", 60, 200, 260).Comes(.4f))));
    }

    // Nothing else in the room needs a plug.
    static Node Plain(Node page, Place where) => where == Place.Street ? page : page.Bare();

    // Six windows. What is seen in the right one is all around then, and somebody is out there.
    static Node Weather()
    {
        // A function and not a field, because the same weather appears in several questions and
        // needs nodes of its own each time. The questions refer to the windows by position: 0 is
        // storm, 1 breeze, 2 hail, 3 fog, 4 rainbow and 5 snow. A new one belongs at the end, or
        // the numbers in Seen point to others.
        static (string Name, Node Page)[] Windows() =>
        [
            ("storm", Page(Place.Hills, Mood.Night | Mood.Rain, Pic("⛈️", 0, 130, 760))),
            ("breeze", Page(Place.Meadow, Pic("blowing-cloud", -130, 260, 560), Pic("🍃", 130, -190, 520))),
            ("hail", Page(Place.Street, Pic("hail", 0, 60, 900))),
            ("fog", Page(Place.Street, Fog())),
            ("rainbow", Page(Place.Hills, Rainbow(0, -230, 470))),
            ("snow", Page(Place.Snow, Mood.Snow, Pic("❄️", 0, 0, 760))),
        ];
        // It swallows the road.
        static Node Fog() => AsOne(
            Box(0, 0, 1960, 1120, 0, "#E4EAF0", "#9DB08F"),
            Cut("M -330 560 L 330 560 L 70 -120 L -70 -120 Z", 0, "#8A93A6", "#5F6980"),
            AsOne(new[] { 470f, 290, 140 }.Select((y, i) => Box(0, -y, 38 - i * 8, 120 - i * 30, 6, Color.White))),
            Pic("🌳", -375, -140, 440).Floating(), Pic("🌳", 385, -140, 440).Floating(),
            Box(0, 300, 1960, 640, 0, "#E6ECF3", "#E6ECF3"), Box(0, -155, 1960, 270, 0, "#E6ECF3", "#E6ECF300"),
            AsOne(new (float X, float Y, float Size)[] { (-760, 10, 620), (-280, 60, 620), (740, 0, 640), (290, 50, 640), (0, -50, 520) }.Select(wisp => Pic("☁️", wisp.X, wisp.Y, wisp.Size))));
        // A hailstone. Its x is also used as the angle, so stones side by side are turned
        // differently without a further number. The heap round the robot has rows of 9, 7, 5 and 3
        // of them, and the falling ones start 200 above the place they move to.
        static Node Stone(float x, float y, float size) => Cut("M -44 8 L -26 -34 L 14 -44 L 44 -14 L 34 30 L -10 44 Z", 8, "#FFFFFF", "#B9D6EC").Sized(size).Turned(x).At(x, y);
        // Three high windows each time, whole and near.
        (string Line, string Answer, int[] Seen, Place Room, Node Out)[] asked =
        [
            ("Balls of ice are going to fall. Put on your helmet!", "hail", [4, 2, 3], Place.LivingRoom, Alive(Place.Street,
                AsOne(new[] { -400f, 400 }.Select(x => Group("cloud", x, 385, 900, 290, new Mask(), Pic("hail", 0, -285, 900)))),
                Friend("pip", -380, Pose.Shoulders, 1.15f, -430, wears: "builders-helmet"),
                Stroke("M -60 0 Q -110 -70 -170 -30 M 60 0 Q 110 -70 170 -30", 10, Color.White).At(-380, 125),
                // It is up to its heart in ice.
                Robot(400, Pose.Shrug, 1.15f, -430).Feels(Feeling.Surprised),
                AsOne(Enumerable.Range(0, 4).SelectMany(row => SideBySide(9 - row * 2, 96).Select((x, i) => Stone(x + 400, row * 66 - 400 + i % 2 * 14, 1.25f)))),
                AsOne(new (float X, float Y)[] { (-575, 90), (-185, 90), (-800, 60), (-700, -200), (-60, 40), (560, 60), (690, 130), (800, 30), (-800, -400), (-130, -410) }.Select((ball, i) => Stone(ball.X, ball.Y + 200, .9f + i % 3 * .15f).Moves(ball.X, ball.Y, .1f, .5f))))),
            ("A light wind will play with the leaves.", "breeze", [1, 0, 5], Place.Kitchen, Alive(Place.Meadow,
                Pic("blowing-cloud", -600, 170, 620),
                Friend("mouse", 20, Pose.Dance, 1.2f, -430),
                // Who has turned off the light?
                Robot(560, Pose.SitOnTheGround, 1.35f, -430).Behind(Pic("🍃", 0, 0, 260), -.05f, .75f),
                AsOne(new (float X, float Y)[] { (-180, 60), (20, 270), (300, 330), (300, 20), (830, 290) }.Select((leaf, i) => Pic("🍃", -300, 120, 210).Moves(leaf.X, leaf.Y, .1f + i * .1f, .7f).Turns(i * 50, .1f, 1))))),
            ("You won't see the end of your street.", "fog", [3, 4, 2], Place.Bedroom, Alive(Place.Street,
                Fog(),
                // Who is that?
                Robot(360, Pose.Beckon, 1.1f, -380), Box(0, 0, 1960, 1120, 0, "#E6ECF3E8", "#E6ECF3A0"), AsOne(new[] { 300f, 410 }.Select(x => AsOne(Pic("soft light", x, 80, 260), Oval(x, 80, 44, 66, "#2FA8F5")))),
                Friend("owl", -420, Pose.Hold, 1.4f, -430, "🔦").Feels(Feeling.Surprised))),
            ("There'll be thunder and lightning. Go inside!", "storm", [5, 1, 0], Place.Room, Alive(new(Place.Hills, Mood.Night | Mood.Rain),
                Pic("⛈️", -620, 150, 580),
                // Whoever has no house takes a boot.
                Friend("mouse", -255, Pose.Cheer, .8f, -225), Pic("👢", -190, -240, 420),
                Pic(Kennel, 400, -60, 820))),
            ("Rain and sun will meet at four o'clock. Look up!", "rainbow", [3, 4, 0], Place.Classroom, Alive(Place.Hills,
                Rainbow(0, -260, 620), Pic("☀️", -690, 200, 400), Pic("🌧️", 690, 200, 440),
                Friend("🦄", -220, Pose.Cheer, .95f, -430), Friend("pip", 290, Pose.PointUp, 1.05f, -430))),
        ];
        // The scene outside comes after the windows in the page, so it is drawn over them. The
        // answer is compared by name: the text in asked must be the name of one of the three
        // windows that Seen lists.
        return new TestOneTapPart2().LooksOn([.. asked.Select(a => (a.Line, a.Answer, Page(a.Room, [.. a.Seen.Select((window, i) =>
            {
                // This builds all six windows and keeps one. It costs some work, but no two
                // questions share a node.
                var (name, page) = Windows()[window];
                // The windows stand at -625, 0 and 625, and at 590 wide they leave 35 between
                // them. This spacing is meant for three; a fourth would be at 1250, off the page.
                return Pictured(name, page, i * 625 - 625, -10, 590, 660);
            }), a.Out])))])
            .Opens(("pip happy", "Today is the science fair! What's the weather going to be like?", Page(Place.LivingRoom,
                // They look out of the open window.
                Box(0, 150, 760, 460, 20, "#FFFFFF", "#DCE6F2"), Photo(Page(Place.Hills, Pic("☁️", -300, 300, 560), Pic("☁️", 400, 200, 640)), 0, 150, 690),
                Cut("M -345 -195 L -345 195 L -540 250 L -540 -240 Z", 12, "#CFEBFF90", "#A9D2F5A0").At(0, 150), Cut("M 345 -195 L 345 195 L 540 250 L 540 -240 Z", 12, "#CFEBFF90", "#A9D2F5A0").At(0, 150),
                Friend("pip", -480, Pose.Listen, 1.4f, -430).FacingRight(),
                Robot(480, Pose.Beckon, 1.25f, -430))));
    }

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, before other code in it runs, so
    /// the names are known when a quiz asks for them. For that it must stay static, without
    /// parameters or result, and visible in the assembly. Each call pairs a name with a function
    /// that makes the drawing. A picture built from another one here stands after it: Melted after
    /// SnowHat, Foaming after Open.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The tongue comes last, over the teeth and the lower lip: the lip ends at y = -5, but the
        // tongue goes down to -290. Drawn earlier, it would seem to stay inside the mouth.
        Sprite.Paint(Aah, () =>
        [
            // It hangs far out.
            Oval(0, 140, 540, 290, "#F7D3CB", "#E9B5AC"), Oval(0, 140, 450, 210, "#B98A93", "#C99AA2"), Box(0, 220, 290, 50, 22, "#FFFFFF", "#E4EAF4"),
            Box(0, -75, 300, 430, 150, "#FF7F9F", "#F0446F"), Stroke("M 0 -90 V 130", 14, "#C92C56"),
        ]);
        // The hand is drawn before the arm and its two fingertips after it, so the skin lies
        // between them. The fold in the arm peaks at x = -110, and the fingertips stand 92 to
        // either side of it, leaning inwards.
        Sprite.Paint(Pinched, 768, () => Group("", 0, 0, 768, 768,
            // Two fingers pull at a bare arm.
            Pic("✋🏻", 245, -140, 330).Turned(-90),
            Cut("M -384 10 L -210 20 Q -150 10 -136 -70 Q -110 -110 -84 -70 Q -70 20 -10 30 L 170 70 L 170 210 L -384 270 Z", 20, "#FFD9BF", "#F0B08C"),
            AsOne(new[] { -1, 1 }.Select(side => AsOne(Box(0, 0, 110, 230, 55, "#F6BD9A", "#FFD9BF").Edged(9, "#C47B58"), Oval(0, -62, 66, 74, "#FFDCC8")).At(side * 92 - 110, 150).Turned(side * -24)))));
        Sprite.Paint(Yellow, 512, () => Group("", 0, 0, 512, 512, Pic(Dyed("🪶", "#FFC52E"), 0, 0, 512)));
        Sprite.Paint(Visit, 512, () => Group("", 0, 0, 512, 512, Pic("🌷", -110, -50, 400), Pic("🐝", 110, 90, 290)));
        // At 900 the picture is much larger than its frame of 512, and it is raised by 180. What
        // falls inside the frame is its lower middle, from 436 below its centre to 76 above it.
        Sprite.Paint(Asleep, 512, () => Group("", 0, 0, 512, 512, Pic("bee sleeps", 0, 180, 900)));
        Sprite.Paint(Rising, 512, () => Group("", 0, 0, 512, 512,
            Oval(0, -200, 320, 80, "#CDF1FF", "#4FB2E8"),
            AsOne(new[] { -110f, 0, 110 }.Select(x => Stroke("M 0 90 Q -26 60 0 30 T 0 -40 M -22 -18 L 0 -44 L 22 -18", 13, "#5FA8DC").At(x, -80))),
            Pic(Dyed("☁️", "#9FB4DC"), 0, 110, 400).Floating()));
        // The oval hides what the tin itself has printed on it, and the soup is painted on top as
        // a new label.
        Sprite.Paint(SoupTin, 512, () => Group("", 0, 0, 512, 512, Pic("🥫", 0, 0, 512), Oval(0, -15, 260, 250, "#FFF8EC", "#F2DCC4"), Pic("soup", 0, -5, 210)));
        Sprite.Paint(Soup, 512, () => Group("", 0, 0, 512, 512,
            Pic("boiling-pot", 0, 0, 512), Oval(0, 62, 350, 130, "#FFB851", "#E9752B"),
            AsOne(new (float X, float Y, Color Colour)[] { (-95, 70, "#FF7A2E"), (-20, 45, "#6FBF4B"), (45, 85, "#FF7A2E"), (105, 55, "#6FBF4B") }.Select(bit => Oval(bit.X, bit.Y, 52, 32, bit.Colour)))));
        // The plate stays as it is, and only its middle is turned upside down. A masked window of
        // 244 by 302 sits at y = -32 and shows the same picture moved back by 32, so before
        // turning it matches the plate beneath exactly. If one of the two numbers changes, the
        // other must follow. The box and the small oval cover a spot near the top of the plate.
        Sprite.Paint(SwitchedOff, 512, () => Group("", 0, 0, 512, 512,
            Pic("switch", 0, 0, 512), Box(0, 167, 130, 64, 20, "#F3EFF9"), Oval(0, 167, 38, 38, "#9A94AC"),
            Group("", 0, -32, 244, 302, new Mask { Radius = 36 }, Pic("switch", 0, 32, 512)).Turned(180)));
        Sprite.Paint("❤️ on a tin", () => [Oval(0, -20, 400, 330, "#FFF8EC", "#F2DCC4"), Pic("❤️", 0, -20, 230)]);
        // Five wires start 60 apart, from -120 to 120, and end below where they started. In
        // between, their second bends are in the opposite order (140 down to 20), so they cross.
        // The numbers in the path are integers, so no decimal comma can get into it.
        Sprite.Paint(Wires, () =>
        [
            Oval(0, -20, 420, 370, "#2E3350", "#171A30"),
            AsOne(Strong.Take(5).Select((colour, i) => Stroke($"M {i * 60 - 120} -120 C {i * 60 - 220} 0 {140 - i * 30} 20 {i * 60 - 120} 150", 22, colour))),
        ]);
        Sprite.Paint("towel round a neck", () => [AsOne(new[] { -1, 1 }.Select(side => AsOne(Box(0, 0, 150, 420, 20, "#FFFFFF", "#DCEBF8"), AsOne(new[] { -120f, -155 }.Select(y => Box(0, y, 150, 20, 0, "#3F8FDB")))).At(side * 125, 70).Turned(side * -10)))]);
        // The thing is drawn first and the mug over it, which hides its lower end, so it stands in
        // the mug. The angle differs because the pictures point in different directions. The
        // handle is a ring: an oval with a transparent filling and a coloured edge.
        foreach (var (name, thing, turn, colour) in new (string, Sprite, float, Color)[] { (Spoon, "🥄", -38, "#FFB03A"), (Pencil, "✏️", 232, "#9B7BE8"), (Toothbrush, "🪥", -38, "#4FB8EE") })
            Sprite.Paint(name, 512, () => Group("", 0, 0, 512, 512,
                Pic(thing, 0, 70, 400).Turned(turn),
                Oval(130, -140, 130, 140, "#FFFFFF00").Edged(26, colour), Box(0, -140, 230, 220, 34, colour.Lighter(.25f), colour)));
        // The window reaches from -240 to 60, and the picture in it is moved by 90 against the
        // window's -90, so it stays where it would be without one. What lies right of 60 is cut
        // off. The open bottle further down loses its top in the same way.
        Sprite.Paint(Quiet, 512, () => Group("", 0, 0, 512, 512, Group("", -90, 0, 300, 512, new Mask(), Pic("hair-dryer", 90, 0, 512))));
        // A dark box lies exactly over the screen. Its numbers fit this picture at size 512, so
        // another size needs others; the computer below works alike.
        Sprite.Paint(Off, 512, () => Group("", 0, 0, 512, 512, Pic("📺", 0, 0, 512), Box(-23, 18, 240, 190, 20, "#2B3048", "#12152A")));
        Sprite.Paint(Dark, 512, () => Group("", 0, 0, 512, 512, Pic("🖥️", 0, 0, 512), Box(0, 91, 424, 256, 8, "#2B3048", "#12152A")));
        // Four walls side by side: 452 / 4 is 113, so the folds are at -114, 0 and 114, and the
        // flaps above and below are centred on the walls at about 58 and 170 to either side.
        Sprite.Paint(FlatBox, 512, () => Group("", 0, 0, 512, 512,
            AsOne(new[] { -170f, -58, 58, 170 }.Select(x => AsOne(Box(x, 125, 106, 90, 6, "#E6C89A", "#D9BB8A"), Box(x, -125, 106, 90, 6, "#D9BB8A", "#C9AD7E")))),
            Box(0, 0, 452, 180, 8, "#E2C596", "#D3B583"), AsOne(new[] { -114f, 0, 114 }.Select(x => Box(x, 0, 5, 180, 0, "#A8916C"))),
            Stroke("M -170 45 V -40 M -200 -10 L -170 -45 L -140 -10", 13, "#7A4F26"), Box(57, 15, 80, 60, 6, Color.White)));
        // Drawn from back to front: wall, boards, dark doorway, roof and gable, then the dog. Wall
        // and doorway both end at -350, and the dog sits at -345, so it seems to be on the floor
        // just inside.
        Sprite.Paint(Kennel, 768, () => Group("", 0, 0, 768, 768,
            Box(0, -110, 620, 480, 20, "#DDA873", "#B97B4B"), AsOne(new[] { 10f, -110, -230 }.Select(y => Box(0, y, 620, 9, 4, "#8A5833"))),
            Box(0, -150, 400, 400, 180, "#4A2F1E", "#2E1A0E"), Cut("M -380 0 L 0 -270 L 380 0 L 330 50 L 0 -180 L -330 50 Z", 14, "#E5645A", "#B93A3A").At(0, 120), Cut("M -270 0 L 0 -190 L 270 0 Z", 4, "#DDA873", "#C98E5C").At(0, 115),
            Friend("🐕", 0, Pose.Sit, 1, -345).Floating()));
        // Both are above the same basin.
        static Node Basin() => AsOne(Cut("M -240 0 H 240 Q 215 130 90 140 H -90 Q -215 130 -240 0 Z", 14, "#FFFFFF", "#BCCADF"), Oval(0, 0, 484, 90, "#FFFFFF", "#E3EAF4"), Oval(0, -3, 420, 60, "#B5E8FF", "#5DBDF0")).At(0, -100);
        Sprite.Paint(Tap, 512, () => Group("", 0, 0, 512, 512, Basin(), Pic("tap", -30, 70, 360)));
        // The water is drawn after the tap and before the hands, so it runs out of the one and
        // ends behind the other.
        Sprite.Paint(Rinsed, 512, () => Group("", 0, 0, 512, 512, Basin(), Pic("tap", -110, 130, 260), Box(-20, 40, 50, 130, 16, "#D5F1FF", "#6FC3F2"), Pic("🤲🏻", 10, -40, 300)));
        Sprite.Paint(Dripping, 512, () => Group("", 0, 0, 512, 512,
            Oval(0, -205, 320, 80, "#CDF1FF", "#4FB2E8"), Pic("⛄", 0, -10, 440).Floating(),
            Pic("💧", -170, 60, 90).Floating(), Pic("💧", 170, 20, 90).Floating(), Pic("💧", 130, -130, 80).Floating()));
        Sprite.Paint(Parents, () => [Friend("rabbit", -140, Pose.Wave, .88f, -320, wears: "👒"), Father(150, .92f, -320)]);
        // The path is a rectangle as wide as the picture but 457 of 512 high, so the lowest 55 are
        // left out. Unlike the groups here, it counts from a corner and not from the middle.
        Sprite.Paint(Tram, 512, canvas => Drawn.Part(canvas, "🚋", "M 0 0 H 512 V 457 H 0 Z"));
        Sprite.Paint(SnowHat, 512, () => Group("", 0, 0, 512, 512,
            Oval(0, -120, 470, 130, "#5C6788", "#434C6B"), Cut("M -130 125 L -150 -120 Q 0 -165 150 -120 L 130 125 Q 0 165 -130 125 Z", 14, "#6B7699", "#4C5678"), Cut("M -133 100 L -139 35 Q 0 75 139 35 L 133 100 Q 0 140 -133 100 Z", 4, "#5AA9F0", "#3F8FE0")));
        // The angle belongs to the wedge: it rises 230 over a length of 720, and the arctangent of
        // 230 / 720 is 17.7 degrees. The slope is about 756 long, so a plank of 770 covers it.
        // Whoever changes the wedge has to work out both again.
        Sprite.Paint(Ramp, 768, () => Group("", 0, 0, 768, 768, Cut("M -370 120 L 350 -110 L 350 120 Z", 10, "#C98E5C", "#A56B3D"), Plank(-5, 15, 770, 44).Turned(17.7f)));
        Sprite.Paint(Melted, 512, () => Group("", 0, 0, 512, 512, Oval(0, -170, 345, 130, "#CDF1FF", "#4FB2E8"), Pic(SnowHat, -50, -50, 250), Pic("🥕", 95, -120, 150)));
        Sprite.Paint(DryBeans, 512, () => Group("", 0, 0, 512, 512, Pic("C11_L07/cocoa beans on a leaf", 0, -75, 512)));
        Sprite.Paint(OnePiece, 512, () => Group("", 0, 0, 512, 512, Oval(0, -60, 500, 180, "#FFFFFF", "#C9D2EA"), Oval(0, -50, 360, 110, "#EEF2FA"), Box(0, 10, 120, 120, 20, "#8A5230", "#5E341C")));
        // Without its cork.
        Sprite.Paint(Open, 512, () => Group("", 0, 0, 512, 512, Group("", 0, -40, 512, 432, new Mask(), Pic(Glass, 0, 40, 512))));
        // It is built from the open bottle, so a change there shows here, too. The clouds come
        // after it and cover its cut neck.
        Sprite.Paint(Foaming, 512, () => Group("", 0, 0, 512, 512, Pic(Open, 0, -45, 420), Pic("☁️", -50, 50, 190), Pic("☁️", 50, 70, 200), Pic("☁️", 0, 140, 330)));
        // The fridge is laid out in a frame of 600 and then shrunk by .8 to 480, which fits into
        // the picture's 512.
        Sprite.Paint("fridge", 512, () => Group("", 0, 0, 600, 600, Fridge(0, -300, "🥛", "🍎").At(0, -295)).Sized(.8f));
        // The cable is drawn first, so that kettle and base hide where it begins. It ends at (190,
        // -40), behind the plug at (190, 0).
        Sprite.Paint("electric kettle", 512, () => Group("", 0, 0, 512, 512,
            Stroke("M 60 190 C 200 260 240 120 190 40", 16, "#4A5270"),
            Pic("kettle", -40, 20, 420),
            Box(-70, -190, 300, 44, 20, "#5A6384", "#3B4362"),
            Pic("🔌", 190, 0, 130)));
        // The cracks go over the jar, and two splinters lie at its foot on either side, outside
        // its middle, so it is clear even in a small picture that it is broken.
        Sprite.Paint("broken jar", 512, () => Group("", 0, 0, 512, 512,
            Pic("🫙", 0, 20, 440),
            Stroke("M -60 -150 L -10 -80 L -70 -20 L 10 50 L -30 130", 12, "#3F6F9A"),
            Stroke("M -10 -80 L 80 -50 M 10 50 L 90 90", 10, "#3F6F9A"),
            Cut("M 90 220 L 150 120 L 200 225 Z", 0, "#BFE6FA", "#7FBFE6"),
            Cut("M -210 225 L -160 140 L -110 228 Z", 0, "#BFE6FA", "#7FBFE6")));
    }
}
