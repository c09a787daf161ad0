/*
 * Builds six exercises as static methods that return a finished Node: choosing advice, sorting
 * rubbish, typing body words, judging claims, finding what needs electricity and matching weather
 * lines to windows. The methods share no state; each starts from its own questions and pages,
 * joins them to an answering part or helper, and ends with Opens, which adds the introduction.
 * Where a drawing changes after an answer, the node on the page and the one named by Instead must
 * be the same object, so such nodes are kept in variables or arrays. Paint registers the fridge
 * picture that Electricity asks for by name.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The robot learns a lot, and goes to the fair.
public sealed partial class C11_L25
{
    /// <summary>
    /// Asks for the best of three pieces of advice in five situations. The table holds the speaker,
    /// the spoken line, the advice and the page, and that page already contains both the problem
    /// and what follows from the good advice. The cards are added to it further down.
    /// </summary>
    static Node GoodAdvice()
    {
        (string Who, string Line, string[] Advice, Node Page)[] asked =
        [
            ("bear", "Hic! I've got hiccups. Hic!", ["You should drink some water.", "You should eat ten lemons.", "You should shout at Fox."],
                Acts(Place.Kitchen, [Friend("bear", -640, Pose.Mouth, 1.2f, -420)], Friend("bear", -640, Pose.Drink, 1.2f, -420, "🥛"))),
            ("fox", "The television is talking to an empty sofa.", ["You should phone it.", "You should turn it off.", "You should make it louder."],
                Acts(Place.LivingRoom, [Pic("📺", -640, -60, 560).Wobbles(4, .3f).Wobbles(4, 1)], Pic("📺", -640, -60, 560), Pic("💤", -420, 260, 230).Comes(.1f))),
            ("rabbit", "A stranger is asking me where I live.", ["You should invite him.", "You should send him a photo.", "You should tell your parents."],
                Acts(Place.Room, [Friend("rabbit", -640, Pose.Phone, 1.2f, -420).Feels(Feeling.Worried)], Friend("dad", -780, Pose.Phone, .85f, -400), Friend("rabbit", -460, Pose.Cheer, .95f, -430))),
            ("pip", "Ouch! My nose is red, and the sun is hot.", ["You should wear a hat.", "You should sleep in the sun.", "You should wear gloves."],
                Acts(Place.Beach, [Friend("pip", -640, Pose.Nose, 1.2f, -420)], Friend("pip", -640, Pose.Cheer, 1.2f, -420, wears: "👒"))),
            ("fox", "Oh no! I've stepped on Mouse's tail.", ["You should do it again.", "You should apologise.", "You should sing."],
                Acts(Place.Park, [Friend("fox", -760, Pose.Head, 1, -420), Friend("mouse", -440, Pose.Cry, 1.1f, -420)], Together("fox", Pose.Hug, "mouse", -620, 1.1f, -420), Pic("❤️", -600, 290, 200).Comes(.3f))),
        ];
        // One piece of the right advice per question, in the order of the table above. Each must
        // occur in the advice that is meant and in none before it, because the first match is
        // taken.
        string[] right = ["drink", "turn it off", "parents", "hat", "apologise"];
        // Turns the fragments into full sentences: "hat" becomes "You should wear a hat.", which
        // is also the name of its card. Reworded advice that no longer contains its fragment makes
        // First throw, and a sixth question without a sixth fragment runs past the end of the
        // array.
        var part = new TestOneTapPart2 { _Answers = [.. asked.Select((a, q) => a.Advice.First(advice => advice.Contains(right[q], StringComparison.Ordinal)))], tapDelay = 2.2f, correctDelay = 2.2f };
        // The result of With is dropped, so this relies on With changing the page itself; the same
        // pages are handed to Own below. The three cards stand at heights 220, -10 and -240, which
        // leaves 30 between panels that are 200 high. A fourth would land at -470.
        foreach (var a in asked)
            a.Page.With(a.Advice.Select((advice, i) => Panel(advice, 320, 220 - i * 230, 1180, 200, "#FFF3D6",
                RightMark(1180, 200), Text(advice, 78, 0, 0, 1150, weight: 800), WrongSign(150)).Calls(part.OnCardClick)));
        // Lines, pages and speakers are three separate lists matched by position, so they are all
        // drawn from the same table in the same order.
        return Asked(part, [.. asked.Select(a => a.Line)], Own(part, asked.Select(a => a.Page)))
            .AskedBy([.. asked.Select(a => a.Who)])
            .Opens(("owl happy", "Now teach the robot to help. What should they do?", Page(Place.Park,
                Friend("owl", -430, Pose.Explain, 1.35f, -430),
                Friend("robot", 330, Pose.Listen, 1.35f, -430))));

        // Makes a page that shows the first pieces and then exchanges them for others. Every node
        // in before gets its own Instead, so none of them remains beside its successor: the bear
        // with hiccups gives way to the bear with the milk. Something that should stay has to be
        // repeated in after, as the television is.
        static Node Acts(Place place, Node[] before, params Node[] after) => Page(place, [.. before, LeadsTo([.. before.Select(b => new Instead { of = b }), .. after])]);
    }

    // A bin that gets the right thing is happy.
    static Node WhichBin()
    {
        (string Name, Sprite Bin, Sprite Sign, float X)[] bins =
        [
            ("paper", "C11_L04/blue bin", "📰", -690),
            ("glass", "C11_L04/green bin", "bottle", -230),
            ("food", "C11_L04/brown bin", "🍎", 230),
            ("metal", "C11_L04/yellow bin", "🥫", 690),
        ];
        // Draws a bin with its sign and name around the origin and then moves the whole to its
        // place. Each call makes new nodes, so two calls with the same number give two different
        // bins.
        Node Bin(int i) => AsOne(Pic(bins[i].Bin, 0, 10, 430), Pic(bins[i].Sign, 10, -20, 130), Panel("sign", 0, -175, 330, 100, Color.White, Text(bins[i].Name, 76, 0, 0, 320, weight: 800))).At(bins[i].X, 110);
        // These are the very bins that stand in the garden. Put must name them in its Instead; a
        // fresh Bin(i) there would be a node that isn't on the page.
        Node[] waiting = [.. bins.Select((_, i) => Bin(i))];
        // The last argument is an index into bins: 0 paper, 1 glass, 2 food, 3 metal. It sets the
        // target area, the bin that goes and the wobbling one that comes, so the three can't
        // disagree. The areas are 440 wide and the bins 460 apart, which keeps neighbouring
        // targets 20 apart.
        Bring Put(string line, string name, Sprite picture, int bin) => new(line, name, picture, (bins[bin].X, 110, 440, 480),
            AsOne(new Instead { of = waiting[bin] }), Bin(bin).Wobbles(7, .1f).Wobbles(7, .8f), Pic("😋", bins[bin].X, 345, 170).Floating().Comes(.2f));
        // The number of places, 5, must match the number of things put below. Paper is right
        // twice, for the newspaper and the cardboard, so a bin may be used again.
        return new TestDropPart().Brings(Place.Garden, [Landscape(new(Place.Garden), 1.25f, 0, 110), .. waiting], 260, SideBySide(5, 340).Select(x => new Vector2(x, -235)),
                Put("Owl has read her newspaper.", "newspaper", "🗞️", 0),
                Put("The jam is gone, and the jar is broken.", "jam jar", "🫙", 1),
                Put("Somebody could slip on this banana skin!", "banana skin", "banana-skin", 2),
                Put("The soup is in the pot. Where does its tin go?", "soup tin", "🥫", 3),
                Put("The parcel was in this flat cardboard.", "cardboard", "flat-cardboard", 0))
            .Opens(("owl worried", "My garden! A robot leaves a lot of rubbish. Which bin is it?", Page(Place.Garden,
                Friend("owl", -430, Pose.Head, 1.35f, -430),
                Pic("rubbish", 200, -200, 480),
                Pic("🗞️", 600, -250, 300))));
    }

    // The robot has wires in it. And you?
    static Node InsideYou()
    {
        // Each entry is a clue, the word to write and its page. The clue must not give the word
        // away, since the picture already shows what is meant.
        return TypesOn(
                ("It says boom, boom.", "heart", Seen("❤️", Pic("🥁", 480, 40, 330).Comes(.1f))),
                ("You think with it.", "brain", Seen("🧠", Pic("💡", 330, 330, 250).Comes(.1f))),
                ("It's red, and it runs round your body.", "blood", Seen("🩸", Pic("👟", -100, -60, 170).Comes(.1f), Pic("👟", 110, -60, 170).Comes(.2f))),
                ("You show it to the doctor: aah!", "tongue", Seen("😛", Pic("🍦", 420, 60, 330).Comes(.1f))),
                ("It fits you perfectly and keeps the rain out.", "skin", Seen("skin", Pic("🌧️", 0, 360, 330).Comes(.1f))))
            .Opens(("robot happy", "I have wires in my tummy. What have you got? Write the word!", Page(Place.Hospital,
                Friend("robot", -130, Pose.Promise, 1.4f, -430),
                Pic("wire", 480, -60, 430))));

        // Puts the picture in the middle of the robot's thought, both centred on 60, 130. The
        // extra pieces are placed on the page and not relative to that oval, so moving the oval
        // means moving them too.
        static Node Seen(Sprite picture, params IEnumerable<IPiece?> then) =>
            Page(Place.Hospital, Friend("robot", -690, Pose.Think, .95f, -140).Floating(), Oval(60, 130, 720, 600, "#FFFFFFC0"), Pic(picture, 60, 130, 500).Floating(), LeadsTo(then));
    }

    /// <summary>
    /// Five claims, each with its truth, the reply and a page that proves it. The reply has to fit
    /// the truth value beside it: "No, it melts." belongs to false.
    /// </summary>
    static Node IsItTrue()
    {
        // Kept in a variable because it is used twice, on the page and as the node that the
        // bouncing ball replaces.
        var ball = Pic("🏀", 60, -230, 330);
        var (ice, snowman, frog) = (Pic("🧊", -200, 60, 430).Floating(), Pic("⛄", -230, -40, 800), Oval(-230, -100, 430, 330, "#8C93AE"));
        // Lies over the whole living room. On its page it comes after the three dancers and before
        // the switch, so that it darkens them but not the switch; the right answer takes it away.
        var dark = Box(0, 0, 1960, 1120, 0, "#0B1030D8");
        return TestYesNo(
                ("If you drop a rubber ball, it bounces.", true, "It does. Try it!", Page(Place.Playground,
                    Friend("fox", -480, Pose.Explain, 1.3f, -430),
                    ball,
                    LeadsTo(new Instead { of = ball }, Pic("🏀", 60, -230, 330).Bobs(0, 430, .1f, .4f).Bobs(0, 300, 1, .3f).Sounds("fx:bounce", .1f).Sounds("fx:bounce", .9f)))),
                ("If you heat ice, it gets harder.", false, "No, it melts.", Page(Place.Kitchen,
                    ice,
                    Pic("🔥", -200, -240, 330),
                    LeadsTo(new Instead { of = ice }, Pic("puddle", -200, -60, 620).Floating(), Pic("rubber-duck", -200, 90, 300).Floating().Comes(.2f)))),
                ("If you mix blue and yellow, you get green.", true, "You do. Take a brush!", Page(Place.Classroom,
                    Oval(-560, -60, 480, 400, "#4FA3FF", "#2F7FE0"),
                    Oval(100, -60, 480, 400, "#FFD84F", "#F0B420"),
                    Text("+", 260, -230, -60, 200, color: Color.White, weight: 800),
                    LeadsTo(Oval(-230, -60, 900, 600, "#6FD36A", "#45AE48"), Pic("👀", -230, 20, 330).Floating().Comes(.3f)))),
                ("If it gets warm, the snowman grows.", false, "No, he gets smaller.", Page(Place.Snow,
                    snowman,
                    Pic("☀️", 330, 260, 330).Floating(),
                    LeadsTo(new Instead { of = snowman }, Pic("puddle", -230, -210, 620).Floating(), Pic("🥕", -150, -120, 200).Floating(), Pic("🎩", -330, -90, 260).Floating()))),
                ("If you press the switch, the light comes on.", true, "Yes, it does. Click!", Page(Place.LivingRoom,
                    Friend("bear", -700, Pose.Cheer, 1, -430),
                    Friend("mouse", -300, Pose.Dance, 1.2f, -430),
                    Friend("panda", 90, Pose.Cheer, .9f, -430),
                    dark,
                    Pic("switch", 480, 220, 300).Floating(),
                    LeadsTo(new Instead { of = dark }, Pic("🎉", -480, 300, 260).Comes(.2f)))))
            .Opens(("robot surprised", "Is that true? Is that true? Yes or no?", Page(Place.Library,
                Friend("robot", -330, Pose.Ask, 1.4f, -430),
                Pic("📚", 400, -150, 560))));
    }

    // What needs a plug gets a flash.
    static Node Electricity()
    {
        (string Line, Place Where, (string Name, Sprite Picture)[] Things)[] asked =
        [
            ("The kitchen: two of them must have a plug.", Place.Kitchen,
                [("fridge", "fridge"), ("kettle", "kettle"), ("spoon", "🥄"), ("banana", "🍌")]),
            ("The living room: two go dark in a power cut.", Place.LivingRoom,
                [("television", "📺"), ("lamp", "lamp"), ("sofa", "🛋️"), ("book", "📕")]),
            ("The desk: which two sleep without it?", Place.Room,
                [("computer", "🖥️"), ("printer", "🖨️"), ("pencil", "✏️"), ("notebook", "📓")]),
            ("The bathroom: two need it, two only need you.", Place.Bathroom,
                [("hair dryer", "hair-dryer"), ("washing machine", "washing-machine"), ("soap", "🧼"), ("toothbrush", "🪥")]),
            ("The street: which two can't work in a power cut?", Place.Street,
                [("traffic light", "🚦"), ("tram", "🚊"), ("bicycle", "🚲"), ("bench", "bench")]),
        ];
        // In the table the two things with a plug come first. This order scatters them over the
        // four places, so that they don't stand together at the front.
        int[] mixed = [2, 0, 3, 1];
        float[] places = [.. SideBySide(4, 465)];
        // Answers are pairs of positions in the flat CardList. With four things to a question, the
        // desk (q = 2) gets "8,9", the computer and the printer. This holds as long as every
        // question has exactly four things and the two right ones lead.
        var part = new TestTwoTapPart { m_Answer = [.. asked.Select((_, q) => $"{4 * q},{4 * q + 1}")], tapDelay = 1.8f, correctDelay = 1.8f };
        // Must be filled before the clicks are tied and the pages are built, as both read it back
        // from the part.
        part.CardList = [.. asked.SelectMany((a, q) => a.Things.Select((thing, i) =>
        {
            // Adding q turns the order from question to question. In the kitchen the fridge gets
            // places[2] and the kettle places[0]; in the living room the television gets places[0]
            // and the lamp places[3].
            var x = places[mixed[(i + q) % 4]];
            // The wobbling picture has the same place and size as the still one, so nothing jumps
            // when it starts. The flash is built for wrong things too; what is right is told by
            // m_Answer alone.
            return Playing(thing.Name, x, -90, 440, 480, Pic(thing.Picture, x, -110, 430), Pic(thing.Picture, x, -110, 430).Wobbles(5, .1f, .1f).Wobbles(5, .6f, .1f), Pic("⚡", x + 60, 230, 230).Floating().Comes(.05f));
        }))];
        // The number runs on through all questions, as in m_Answer: the sofa is 6, not 2.
        foreach (var (i, card) in part.CardList.Index()) card.Calls(part.OnCardClick, i);
        // Cuts the flat list back into fours, so question q shows cards 4q to 4q + 3.
        return Asked(part, [.. asked.Select(a => a.Line)], Own(part, asked.Select((a, q) => Page(a.Where, part.CardList.Skip(4 * q).Take(4)))))
            .Opens(
                ("robot tired", "Why … am … I … so … tired …?", Page(Place.Kitchen,
                    Friend("robot", -130, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Tired),
                    Pic("🪫", 480, 60, 400))),
                ("pip happy", "You need electricity! What else needs it? Find two things.", Page(Place.Kitchen,
                    Friend("pip", -430, Pose.Hold, 1.4f, -430, "🔌"),
                    Friend("robot", 430, Pose.Jump, 1.3f, -430),
                    Pic("⚡", 60, 200, 260).Comes(.4f))));
    }

    // Six windows. Who is out there in such weather?
    static Node Weather()
    {
        (string Name, Node Page)[] windows =
        [
            ("storm", Page(new Backdrop(Place.Hills, Mood.Night | Mood.Rain), Pic("⛈️", 0, 130, 760).Floating(), LeadsTo(Friend("🐕", -560, Pose.Lie, 1.2f, -450)))),
            ("breeze", Page(Place.Meadow, Pic("blowing-cloud", -430, 160, 620).Floating(), Pic("🍃", 330, -60, 620), LeadsTo(Pic("🪁", 300, 300, 430).Floating().Comes(.1f)))),
            ("hail", Page(Place.Street, Pic("hail", 0, 60, 900), LeadsTo(Friend("pip", -560, Pose.Stand, 1.3f, -450, wears: "builders-helmet")))),
            ("fog", Page(Place.Street, Box(0, 0, 1960, 1120, 0, "#E4EAF2C4"), Pic("🌫️", 0, 0, 800), LeadsTo(Pic("👀", -500, -60, 330)))),
            ("rainbow", Page(Place.Hills, Pic("🌈", 0, 30, 1050), LeadsTo(Friend("🦄", 130, Pose.Cheer, 1.3f, -450)))),
            ("snow", Page(new Backdrop(Place.Snow, Mood.Snow), Pic("❄️", 0, 0, 760))),
        ];
        // The names in the clues must match those of the windows. Snow has no clue and serves as a
        // wrong choice, which is why its page has no LeadsTo. Zip stops at the shorter list, so a
        // seventh window would vanish silently unless the 6 in InRows grows with it.
        return new TestOneTapPart2().LooksFor(Place.LivingRoom, [Landscape(new(Place.LivingRoom), 1.3f, 0, 60)],
                [.. windows.Zip(InRows(6, 3, 632, 385, 0, 35), (window, at) => Pictured(window.Name, window.Page, at.X, at.Y, 600))],
                ("Balls of ice are going to fall. Put on your helmet!", "hail"),
                ("A light wind will play with the leaves.", "breeze"),
                ("You won't see the end of your street.", "fog"),
                ("There'll be thunder and lightning. Go inside!", "storm"),
                ("Rain and sun will meet at four o'clock. Look up!", "rainbow"))
            .Opens(("pip happy", "Today is the science fair! What's the weather going to be like?", Page(Place.LivingRoom,
                Friend("pip", -430, Pose.Listen, 1.4f, -430),
                Friend("robot", 330, Pose.Beckon, 1.4f, -430))));
    }

    /// <summary>
    /// Runs by itself before other code of this module is used, so the name "fridge" is known by
    /// the time Electricity asks for it. A module initializer must be static, without parameters or
    /// result, and reachable from the whole module, so it can't be private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("fridge", 512, () => Group("", 0, 0, 600, 600, Fridge(0, -300, "🥛", "🍎").At(0, -295)).Sized(.8f));
}
