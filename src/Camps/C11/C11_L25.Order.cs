/*
 * Builds two exercises in which cards are put in order: the steps of a process, and the words of a
 * sentence. WhatComesFirst and WhatIf describe their questions as Rows of Turns, and Ordered turns
 * these into answers, numbered places, shuffled cards and pages for the part it is given. A filled
 * place swaps its number for what belongs there and may move the figure on to the next place. The
 * rows of one exercise need the same number of turns, four or five, because the shuffle is chosen
 * from the first row and used for the others.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What comes first, and what comes then? Things and words find their places in the scene itself.
public sealed partial class C11_L25
{
    /// <summary>What has its turn: the face of its card, the number that waits in its place, and what comes there.</summary>
    sealed record Turn(string Name, Node Face, Node Number, Node Comes);

    /// <summary>Whoever it is about goes on from place to place, if there are several of them; where the cards hang is up to the scene.</summary>
    sealed record Row(string Line, string Then, Node About, Node[] Who, Vector2[] Hang, Turn[] Turns, Node Scene);

    /// <summary>
    /// Fills the part and returns the finished exercise. Needs at least one row, and each row needs
    /// at least one figure in Who. Anything but four turns in the first row gets the shuffle for
    /// five, so three or six would not work.
    /// </summary>
    static Node Ordered(PlacesInOrder part, string host, Vector2 card, params IReadOnlyList<Row> asked)
    {
        // The first one never hangs first.
        int[] mixed = asked[0].Turns.Length == 4 ? [2, 0, 3, 1] : [3, 1, 0, 2, 4];
        // The right order is the order of Turns, written as names with commas between them, such
        // as "fruit,dry beans,mill,chocolate". A name with a comma in it would look like two, and
        // two turns of one row shouldn't share a name.
        part.m_Answer = [.. asked.Select(a => string.Join(',', a.Turns.Select(t => t.Name)))];
        // One closing line per question. It must be set before the next statement, which has these
        // lines spoken by the host.
        part.contentList2 = [.. asked.Select(a => a.Then)];
        part.clipList2 = Spoken(part.contentList2, host);
        // Builds place i of each question: its number, and under "right" what takes over. If there
        // is a next figure, figure i goes and figure i + 1 comes. Both halves end together: with
        // four pandas, place 3 swaps the third for the fourth, and place 4 gives null twice, so
        // the last panda stays. With a single figure, like the fox in the laboratory, nobody
        // moves.
        Node[][] places = [.. asked.Select(a => a.Turns.Select((turn, i) => Group($"place {i + 1}", 0, 0, 0, 0,
            turn.Number,
            Later("right", AsOne(new Instead { of = turn.Number }, turn.Comes, i + 1 < a.Who.Length ? new Instead { of = a.Who[i] } : null, a.Who.ElementAtOrDefault(i + 1))))).ToArray())];
        // Turns the table round: places is sorted by question and then by place, but each input
        // wants one place from all questions, so _Input3 holds every third place. With four turns,
        // At(4) is empty instead of reading past the end. A later row with fewer turns than the
        // first would throw here.
        Node[] At(int i) => i < mixed.Length ? [.. places.Select(p => p[i])] : [];
        (part._Input1, part._Input2, part._Input3, part._Input4, part._Input5) = (At(0), At(1), At(2), At(3), At(4));
        // Pairs the shuffled turn numbers with the hanging spots, so the first spot gets turn
        // mixed[0]. The chocolate cards hang as mill, fruit, chocolate, dry beans; "If ice melts,
        // it's water." hangs as it's, ice, If, melts, water. Zip stops at the shorter list, so a
        // row with too few spots would lose cards without an error.
        Node[][] cards = [.. asked.Select(a => mixed.Zip(a.Hang, (i, at) => Panel(a.Turns[i].Name, at.X, at.Y, card.X, card.Y, "#FFF3D6",
            RightMark(card.X, card.Y), a.Turns[i].Face, WrongSign(130)).Calls(part.OnCardClick)).ToArray())];
        // One flat list, question after question, in hanging order and not in the right order.
        // That does no harm to the answers, which go by name and not by position.
        part.CardList = [.. cards.SelectMany(c => c)];
        // The order is the order of drawing: the background first, then the figure, the places,
        // the cards, and the closing scene over them. Only the first figure is put in directly,
        // because the others arrive through the places. The places are the same nodes that the
        // inputs hold, so they mustn't be built a second time here.
        return On(Place.Meadow, Asked(part, [.. asked.Select(a => a.Line)],
            Own(part, asked.Select((a, q) => Group("question", 0, 0, World.Width, World.Height, [a.About, a.Who[0], .. places[q], .. cards[q], a.Scene])))));
    }

    /// <summary>
    /// A straight row of spots at one height. middle shifts the whole row sideways, to make room
    /// for something in the scene: 60 to the right beside the cocoa tree, 90 to the left where the
    /// sun is on the right.
    /// </summary>
    static Vector2[] Hanging(int count, float apart, float y, float middle = 0) => [.. SideBySide(count, apart).Select(x => new Vector2(middle + x, y))];

    /// <summary>
    /// Five processes of four steps. Numbers given to Stands and Step start at 1 and must follow
    /// the order of the list, since the list decides the answer and the number is only what is
    /// shown.
    /// </summary>
    static Node WhatComesFirst()
    {
        // The four places, 460 apart, shared by the things that come and the figures that wait, so
        // that a figure stands where the next thing is missing. Stands reads four[number - 1], so
        // its number must be from 1 to 4.
        float[] four = [-690, -230, 230, 690];
        // Used for the number as well as for the name that replaces it, so both signs have the
        // same size.
        static Node Label(string text, float x, float y) => Panel("sign", x, y, 300, 84, "#FFF3D6", Text(text, 54, 0, 0, 284, weight: 800));
        // Makes a turn from its parts. The name is written on the card and again at x, y, exactly
        // where the number was, so the sign seems to change its text. The short delay is on the
        // picture and not on the sign. Used directly where a step is more than one picture in a
        // row, like the puddle with hat and carrot; otherwise Stands fills in the place.
        static Turn Step(int number, string name, Sprite picture, float x, float y, Node comes) => new(name,
            AsOne(Pic(picture, 0, 30, 150), Text(name, 46, 0, -82, 270, weight: 800)),
            Label($"{number}", x, y), AsOne(comes.Comes(.05f), Label(name, x, y)));
        // They stand side by side, each as large as whoever waits for it.
        Turn Stands(int number, string name, Sprite picture, float y, float size, float label = -372) => Step(number, name, picture, four[number - 1], label, Pic(picture, four[number - 1], y, size));
        // One figure for each place, with its own pose. Ordered shows the first and brings the
        // others one by one, so the rabbit waves at place 1 and shrugs at place 2 once the snowman
        // is there. Zip ends with the shorter list, so fewer poses mean fewer figures.
        Node[] Walking(string who, float size, float y, params Pose[] does) => [.. four.Zip(does, (x, pose) => Friend(who, x, pose, size, y))];
        // The cards are 285 wide and hang 300 apart, which leaves 15 between them. In the washing
        // question, done is the number of steps behind him: Jun's hands are brown for 0, 1 and 2,
        // and clean for 3, when the rinse is in place and only the towel is missing. The
        // laboratory hangs its cards two by two, because its steps all happen round one bottle in
        // the middle.
        return Ordered(new C11_L25_V11_4(), "panda", new(285, 230),
                new("From the tree to the chocolate!", "And now one piece for you.",
                    AsOne(Landscape(new(Place.Jungle), 1.2f, 0, 60), Pic("C11_L07/cocoa tree", -800, 60, 950).Floating()),
                    Walking("panda", .8f, -345, Pose.PointUp, Pose.Explain, Pose.Think, Pose.Beg), Hanging(4, 300, 300, 60),
                    [
                        Stands(1, "fruit", Fruit, -150, 400),
                        Stands(2, "dry beans", "C11_L07/cocoa beans on a leaf", -170, 430),
                        Stands(3, "mill", "hand-mill", -140, 420),
                        Stands(4, "chocolate", "🍫", -140, 420),
                    ],
                    // Mouse takes the rest.
                    Alive(new(Place.Kitchen),
                        Friend("fox", -420, Pose.Hold, 1.2f, holds: "🟫").Feels(Feeling.Surprised, .9f),
                        Group("thief", 200, 0, 0, 0, Friend("mouse", 0, Pose.Carry, 1.1f, holds: "🍫").FacingRight()).Moves(1500, 0, 1.4f, 2.5f))),
                new("Turn on the tap! How do hands get clean?", "Dinner is ready!",
                    AsOne(Landscape(new(Place.Bathroom), 1.3f, 0, 60).Bare(), Box(0, -400, 2100, 330, 0, "#8FCDEB", "#5FA9D3"), Box(0, -232, 2100, 44, 10, "#FFFFFF", "#D5E3EF")),
                    [.. four.Select((x, done) => done < 3 ? Friend("jun", x - 20, Pose.Shrug, 1.05f, -300).Dressed(hands: "#7A4A26").InAHole(130) : Friend("jun", x - 20, Pose.Cheer, 1.05f, -300).InAHole(130))], Hanging(4, 300, 300, 60),
                    [
                        Stands(1, "tap", "tap", -20, 380, -320),
                        Stands(2, "soap", "🧼", -30, 360, -320),
                        Stands(3, "rinse", "washbasin", -20, 400, -320),
                        Stands(4, "towel", "towel", -20, 380, -320),
                    ],
                    Alive(new(Place.Kitchen),
                        Friend("panda", -560, Pose.Hold, 1.2f, holds: "🍝"),
                        Friend("bear", 700, Pose.Run, 1.1f).Walks(20).Does(Pose.Cheer, 1.4f),
                        Friend("rabbit", 1050, Pose.Run).Walks(360).Does(Pose.Cheer, 1.5f),
                        Friend("mouse", 1380, Pose.Run).Walks(680).Does(Pose.Cheer, 1.6f))),
                new("The sun shines on the snowman. Where does he go?", "Did you miss me?",
                    AsOne(Landscape(new(Place.Snow, Mood.Evening), 1.3f, 0, 60), Pic("☀️", 800, 310, 240).Floating()),
                    Walking("rabbit", .8f, -345, Pose.Wave, Pose.Shrug, Pose.PointUp, Pose.Beg), Hanging(4, 300, 300, -90),
                    [
                        Stands(1, "snowman", "⛄", -100, 500),
                        Step(2, "puddle", "puddle", four[1], -372, AsOne(Oval(four[1], -280, 440, 120, "#CDF1FF", "#4FB2E8"), Pic("🎩", four[1] - 70, -200, 200).Floating(), Pic("🥕", four[1] + 100, -240, 150).Floating())),
                        Stands(3, "cloud", Dyed("🌧️", "#7F8BC4"), -30, 460),
                        Stands(4, "snowflake", "❄️", -120, 420),
                    ],
                    Alive(new(Place.Snow, Mood.Evening | Mood.Snow),
                        Friend("rabbit", -450, Pose.Stand, 1.2f).Feels(Feeling.Surprised, .7f).Does(Pose.Cheer, 1.3f),
                        Pic("⛄", 250, 900, 640).Moves(250, -90, .2f, .7f))),
                // Everything goes into the same bottle.
                new("A bottle, baking soda, then vinegar, and … boom!", "Three spoonfuls, Fox!",
                    AsOne(Landscape(new(Place.Laboratory, Mood.Night), 1.4f, 0, 60), Table(-100, -440, 1300, 200)),
                    [Friend("fox", -740, Pose.Count, 1.25f, -430)], [new(560, 250), new(810, 250), new(560, 0), new(810, 0)],
                    [
                        Step(1, "bottle", Glass, -80, -300, Pic(Glass, -80, -60, 380)),
                        Step(2, "baking soda", "baking-soda", -390, -300, AsOne(Stroke("M -250 -160 Q -120 -230 -90 -110", 22, "#FFFFFF"), Pic("baking-soda", -350, 150, 300).Floating().Turned(-50))),
                        Step(3, "vinegar", "vinegar", 230, -300, AsOne(Stroke("M 110 -190 Q -30 -230 -70 -110", 22, "#FFD667"), Pic("vinegar", 200, 160, 330).Floating().Turned(60))),
                        Step(4, "foam", "foaming-glass", -80, 330, Pic("foaming-glass", -80, 300, 300)),
                    ],
                    Alive(new(Place.Laboratory, Mood.Night),
                        Friend("fox", -330, Pose.Stand, 1.2f).Feels(Feeling.Surprised, .5f),
                        Pic("foaming-glass", 330, -70, 480).Grows(1.4f, .2f, 1),
                        Pic("☁️", 330, 200, 380).Comes(.4f).Moves(-330, 330, .6f, .7f))),
                new("First there's only a flower. How is honey made?", "Bear has his spoon ready.",
                    AsOne(Landscape(new(Place.Garden), 1.3f, 0, 60), Near("cherry", 300, 10, 900)),
                    Walking("bear", .76f, -345, Pose.Nose, Pose.Listen, Pose.Mouth, Pose.Beg), Hanging(4, 300, 300, 60),
                    [
                        Stands(1, "flower", "🌼", -90, 520),
                        Stands(2, "bee", "🐝", 10, 440),
                        Stands(3, "beehive", "beehive", -120, 460),
                        Stands(4, "jar", "🍯", -130, 420),
                    ],
                    Alive(new(Place.Garden, Mood.Evening),
                        Friend("bear", -480, Pose.Cheer, 1.2f).Feels(Feeling.Hungry),
                        Pic("🍯", 560, -190, 330),
                        // His spoon is as tall as he is.
                        Pic("🥄", 160, 900, 760).Moves(160, 0, .2f, .7f))))
            .Opens(("robot happy", "What comes first? And then? And then? And then?", Page(Place.Kitchen,
                Friend("robot", 330, Pose.Count, 1.4f, -430),
                Friend("panda", -400, Pose.Head, 1.15f, -430, wears: "cook's cap"))));
    }

    /// <summary>
    /// Five sentences of five words each. Words splits at the spaces and trims commas and full
    /// stops from the name but not from what is shown: "melts," is named "melts". Other marks would
    /// stay in the name. A sixth word would get no place and be dropped by Zip, and a word used
    /// twice would give two cards with one name.
    /// </summary>
    static Node WhatIf()
    {
        // A name can't have a comma.
        static Turn[] Words(string sentence, params Vector2[] at) => [.. sentence.Split(' ').Zip(at).Select((word, i) => new Turn(word.First.Trim(',', '.'),
            Text(word.First, 66, 0, 0, 340, weight: 800),
            Text($"{i + 1}", 70, word.Second.X, word.Second.Y, 300, color: Color.SoftInk.Fade(.6f), weight: 800),
            Text(word.First, 72, word.Second.X, word.Second.Y, 360, weight: 800).Comes(.05f)))];
        // The sentence lies on what it speaks of, and its words hang above.
        static Row Said(string line, string then, string sentence, Func<int, float> height, Func<int, Node> under, Node[] about, Node[] who, Node scene, float hang = 362)
        {
            // The height can differ from word to word. The bear's stones rise by 62, from -345 to
            // -97, and his own figures rise by 62 too, so he keeps 55 above each stone. The hats
            // follow a bow: 262, 289, 298, 289, 262.
            Vector2[] at = [.. SideBySide(5, 378).Select((x, i) => new Vector2(x, height(i)))];
            // What lies under a word is drawn round the origin and then moved to the spot of that
            // word, so the two stay together when a height changes. It follows the pieces of about
            // and therefore lies in front of them. The cards use the same spacing of 378 as the
            // words.
            return new(line, then, AsOne([.. about, .. at.Select((p, i) => AsOne(under(i)).At(p.X, p.Y))]), who, Hanging(5, 378, hang), Words(sentence, at), scene);
        }
        // One enlargement and one shift for the ground of all five sentences. The heights of the
        // words are set separately in each, so a change here moves the land but not the words on
        // it.
        static Node Ground(Backdrop place) => Landscape(place, 1.5f, 0, 190);
        // With cards 350 wide and 378 apart, 28 is left between them. Only the climbing bear has
        // several figures. He has four for five stones: the fourth word finds no fifth figure, so
        // he stays on the fourth stone, and he is tired from the third on. In the sentence about
        // hats the words are high up, so its cards hang at -350 instead of the usual 362.
        return Ordered(new C11_L25_V11_5(), "rabbit", new(350, 106),
                Said("The sun shines on the lake.", "And the duck can swim again.", "If ice melts, it's water.", i => i % 2 == 0 ? -345 : -320, _ => Box(0, 0, 366, 124, 34, "#FFFFFF", "#A9DBF5"),
                    [
                        Ground(new(Place.Park, Mood.Snow)), Oval(0, -270, 2200, 420, "#E3F6FF", "#8CCBEC"),
                        Pic("☀️", 620, 90, 380).Floating(), Friend("robot", -560, Pose.Hold, .98f, -250, "hair-dryer"),
                    ],
                    [Friend("duck", 60, Pose.Stand, 1.02f, -245).Floating().Feels(Feeling.Sad)],
                    // The same lake, and it's open.
                    Later("then", View(new(Place.Park, Mood.Snow), 1.5f, 0, 130,
                        Oval(120, -210, 1560, 470, "#8FD8F7", "#3E9BD6"), Oval(-330, -90, 330, 90, "#FFFFFF", "#CFEAF8"), Oval(640, -130, 380, 100, "#FFFFFF", "#CFEAF8"), Oval(560, -340, 300, 84, "#FFFFFF", "#CFEAF8"),
                        Pic("🦆", 1250, -50, 620).Floating().Moves(160, -50, .1f, 1.1f),
                        Friend("robot", -740, Pose.Clap, 1.05f, -380),
                        Pic("☀️", 640, 300, 320).Floating()))),
                Said("Mouse runs with a basket. Careful!", "Omelette, anybody?", "Eggs break if they fall.", _ => -325, _ => Oval(0, 0, 372, 168, "#FFFDF6", "#F3D9B5"),
                    [
                        Ground(new(Place.Farm)), Box(0, -380, 2100, 110, 30, "#F0C457", "#C98F2E"),
                        Pic("🥚", -60, 250, 150).Floating().Turned(20), Pic("🥚", 90, 110, 150).Floating().Turned(-30), Friend("robot", 390, Pose.Hold, .98f, -250, "pillow"),
                    ],
                    [Friend("mouse", -460, Pose.Carry, 1.35f, -250, "🧺").FacingRight()],
                    Alive(new(Place.Farm),
                        Friend("mouse", -480, Pose.Run, 1.1f).Does(Pose.Fall, .3f),
                        Friend("fox", 380, Pose.Stand, 1.2f).Feels(Feeling.Surprised, 1),
                        Pic("🥚", -380, 0, 190).Moves(380, 330, .4f, .6f).Leaves(1),
                        Pic("🍳", 380, 300, 330).Comes(1))),
                // With each word he is one stone higher.
                Said("The mountain is high, and his coat is warm.", "Here's a towel.", "If Bear climbs, he sweats.", i => -345 + i * 62, _ => Box(0, 0, 366, 120, 52, "#E6E8EF", "#A9B0C2"),
                    [Ground(new(Place.Mountains)), Cut("M -980 340 L 980 20 L 980 620 L -980 620 Z", 20, "#C9DC8E", "#7DAE62"), Friend("robot", -570, Pose.Ask, .95f, -250)],
                    [.. SideBySide(5, 378).Take(4).Select((x, i) => Friend("bear", x, Pose.Walk, .74f, -290 + i * 62).FacingRight().PutsOn("🧥", "🧣").Feels(i > 1 ? Feeling.Tired : Feeling.Proud).Floating())],
                    Alive(new(Place.Mountains, Mood.Evening),
                        Friend("bear", 0, Pose.Stand, 1.05f).Feels(Feeling.Tired),
                        Pic("💦", 240, 170, 210).Leaves(1),
                        // It lands on his head.
                        Pic("towel", -1200, 400, 330).Moves(0, -95, .3f, .7f))),
                Said("Boom! The sky is dark.", "The frogs make room.", "If it thunders, go inside.", _ => -330, i => Cut("M -186 62 Q -180 -84 0 -92 Q 180 -84 186 62 Q 140 40 93 62 Q 46 40 0 62 Q -46 40 -93 62 Q -140 40 -186 62 Z", 6, Strong[i].Lighter(.62f), Strong[i].Lighter(.4f)),
                    [
                        Ground(new(Place.Hills, Mood.Night | Mood.Rain)), Pic("scenery/open cottage", -620, 60, 760).Floating(), Pic("⛈️", 590, 0, 580).Floating(),
                        Friend("robot", -280, Pose.Beckon, .9f, -260),
                    ],
                    [Friend("fox", 100, Pose.Ears, .98f, -260).Feels(Feeling.Scared)],
                    Alive(new(Place.Cave),
                        Friend("fox", 0, Pose.Stand, 1.2f).Feels(Feeling.Shy).Comes(.8f),
                        Pic("🐸", -170, -190, 400).Moves(-520, -190, .3f, .5f),
                        Pic("🐸", 170, -190, 400).Moves(520, -190, .3f, .5f))),
                Said("Achoo! Where is everybody's hat?", "Bear holds on to his.", "If Mouse sneezes, hats fly.", i => 262 + 36 * i - 9 * i * i, i => AsOne(Oval(0, -66, 376, 72, Strong[i].Lighter(.45f), Strong[i].Lighter(.2f)), Cut("M -150 66 L -172 -92 Q 0 -122 172 -92 L 150 66 Q 0 84 -150 66 Z", 8, Strong[i].Lighter(.55f), Strong[i].Lighter(.32f))),
                    [Ground(new(Place.Meadow)), Friend("bear", 620, Pose.Head, .8f, -330), Friend("robot", 160, Pose.Ask, .98f, -330)],
                    [Friend("mouse", -500, Pose.Sneeze, 1.2f, -330).FacingRight()],
                    Alive(new(Place.Meadow),
                        Friend("mouse", -620, Pose.Stand, 1.1f).Feels(Feeling.Sneezes),
                        Friend("fox", -130, Pose.Head, 1.1f),
                        Friend("rabbit", 260, Pose.Head, 1.1f),
                        Friend("bear", 680, Pose.Head, 1.1f, wears: "🎩"),
                        Pic("👒", -130, 260, 260).Moves(900, 760, .6f, 1.1f),
                        Pic("🧢", 260, 260, 240).Moves(1300, 600, .8f, 1)), -350))
            .Opens(("robot surprised", "And what happens if I press this button?", Page(Place.Meadow,
                Friend("robot", -330, Pose.Point, 1.4f, -430),
                Oval(360, -170, 460, 260, "#8C93AE", "#6C7390"),
                Oval(360, -90, 330, 200, "#FF6B6B", "#D93F3F"))));
    }
}
