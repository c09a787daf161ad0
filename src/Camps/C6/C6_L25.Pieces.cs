/*
 * Builds the scenes of eight small language exercises about a runaway parcel, each as one Node
 * tree. Each exercise comes from a static method without arguments that sets out its questions
 * with their pictures, hands them to a test part, and ends with Opens for the first line and
 * picture. Within a page, LeadsTo holds what comes after the answer, and an Instead in it names
 * the very node it replaces, so that node is kept in a variable and used in both places. Answers
 * are matched by index, name or letter, so tables, cards and answer strings have to keep the same
 * order. Positions count upwards in y, while the path strings of Stroke and Cut count downwards.
 */
using static Kestova.Camps.Houses;

namespace Kestova.Camps;

// The parcel has legs, and Mouse runs after it.
public sealed partial class C6_L25
{
    // Mouse stands at the lower end of the street. Wherever she is sent, the parcel has been quicker.
    static Node Way()
    {
        // One looks along the road as Mouse does: what is far away is small, and stands higher.
        Dictionary<string, (Sprite Picture, float X, float Foot, float Size)> places = new()
        {
            ["station"] = (Houses.Station, 0, 70, 330),
            ["cinema"] = (Cinema, -265, 30, 370),
            ["hospital"] = (Clinic, 310, 20, 430),
            ["bank"] = (Bank, -670, -310, 620),
            ["shop"] = (Shop, -660, -310, 660),
            ["park"] = ("⛲", 700, -330, 560),
        };
        // Three of them stand there at a time.
        (string, string, Node) Asks(string line, string answer, string[] others, Node there)
        {
            // The answer and its two wrong choices are looked up in places, so a name that isn't a
            // key there throws. Sorting by Foot, highest first, puts the farthest building first
            // among the siblings and the nearest last, so near ones lie over far ones. For
            // station, shop and park the feet are 70, -310 and -330, which is also the order they
            // come out in.
            var three = others.Prepend(answer).Select(name => (Name: name, At: places[name])).OrderByDescending(place => place.At.Foot).ToArray();
            // The order of the list is the order of depth: landscape, rainbow, paths, road,
            // buildings, and Mouse in front. The rainbow's six bands shrink by 30 at each step but
            // are 32 wide, so they overlap slightly and leave no gaps. The first arc has radii 860
            // and 430, the last 710 and 280.
            return (line, answer, Page(Place.Hills,
            [
                Landscape(Place.Hills, 1.5f, 0, 270),
                // The shower is over.
                .. new Color[] { "#FF8080", "#FFB870", "#FFE780", "#9BE08A", "#8AD0F7", "#C0A0F7" }.Select((color, i) =>
                    Stroke($"M {i * 30 - 860} -60 A {860 - i * 30} {430 - i * 30} 0 0 1 {860 - i * 30} -60", 32, color.Fade(.5f))),
                // A path leads from each door to the road.
                .. three.Select(place =>
                {
                    var (_, x, foot, size) = place.At;
                    // The foot is negated because a path's y runs downwards. The path leaves the
                    // door straight down, bends, and ends in the middle of the road at x 0, where
                    // the road that comes later in the list covers its end. The shop, with foot
                    // -310 and size 660, gets a curve from (-660, 310) to (0, 422) about 73 wide;
                    // the station, with size 330, gets one only about 36 wide, so paths grow
                    // narrower with distance.
                    return Stroke($"M {x} {-foot} Q {x} {size * .14f - foot} 0 {size * .17f - foot}", size * .11f, "#F3E3C2", "#E3CDA2");
                }),
                Cut("M -66 -75 L 66 -75 L 430 580 L -430 580 Z", 0, "#E3E9F1"),
                Cut("M -48 -75 L 48 -75 L 330 580 L -330 580 Z", 0, "#8D97AB"),
                .. new[] { (-62, -34), (0, 40), (100, 160), (250, 340) }.Select(at => Cut($"M -4 {at.Item1} H 4 L 8 {at.Item2} H -8 Z", 0, "#FFFFFFC0")),
                .. three.Select(place =>
                {
                    var (picture, x, foot, size) = place.At;
                    // The centre is raised by .47 of the size and the height is .95 of it, so the
                    // lower edge of the touchable box lies almost on the foot. For the station
                    // that is a centre at 225 and a height of 313, from about 68 to 382. The name
                    // given here is what the question's answer is compared with. The building
                    // brings nothing of its own, since what follows stands in LeadsTo(there).
                    return Playing(place.Name, x, foot + size * .47f, size, size * .95f, House(picture, x, size, foot).Floating(), []);
                }),
                // She looks up the road, so her left is ours.
                MouseFromBehind(0, Pose.Walk, .95f, -420),
                LeadsTo(there),
            ]));
        }
        // The wrong choices must make the sentence false for all but the answer. Near and left is
        // true of the shop only, because the hospital is far and the park is on the right. The
        // park's question needs the bank on the page, since the sentence is measured from it, and
        // so does the cinema's. Bank and shop take almost the same spot, at x -670 and -660, so
        // they can't stand in one question together.
        return new TestOneTapPart2().LooksOn(
                Asks("Go straight ahead to the end.", "station", ["shop", "park"], View(Place.Station, 2.2f, 630, 130,
                    // It looks out of the window.
                    Box(-260, 110, 660, 440, 80, "#F4F7FF", "#C9D6EC"),
                    Group("window", -260, 110, 600, 380, new Mask { Radius = 56 }, Box(0, 0, 600, 380, 0, "#5A4A78", "#3B3157"), Pic(Parcel, 0, -60, 420).Wobbles(5, .3f).Wobbles(5, 1)),
                    Friend("mouse", 560, Pose.Run, 1.6f, -430))),
                Asks("It's near you, on the left.", "shop", ["hospital", "park"], View(Place.Shop, 1.3f, 0, 60,
                    AsOne(Pic(Parcel, -250, 230, 420), Pic("🛒", -240, -80, 700)).Moves(-90, 0, .2f, 1.6f),
                    Friend("mouse", 560, Pose.Run, 1.6f, -430))),
                Asks("It's opposite the bank.", "park", ["bank", "station"], View(Place.Park, 1.3f, 0, 60,
                    Pic("⛲", -200, -90, 780),
                    Pic(Parcel, -200, 260, 330).Bobs(0, 50, .2f).Bobs(0, 50, .9f),
                    Friend("mouse", 560, Pose.Shelter, 1.5f, -430))),
                // She has run too much.
                Asks("It's far away, and it's on the right.", "hospital", ["cinema", "park"], View(Place.Hospital, 1.3f, 0, 60,
                    Friend("mouse", -330, Pose.SleepInBed, 1.7f, -430),
                    Pic(Parcel, 500, -120, 620),
                    Pic("🩺", 500, -300, 300))),
                Asks("Walk past the bank. It's the next building on the left.", "cinema", ["bank", "hospital"], View(Place.Street, 1.3f, 0, 60,
                    Pic(Cinema, -400, 70, 940).Floating(),
                    Oval(-60, -400, 1300, 150, "#D6294A"),
                    Pic(Parcel, -60, -190, 480),
                    Pic("🕶️", -60, -170, 330).Comes(.2f),
                    Friend("mouse", 560, Pose.TakeAPhoto, 1.6f, -430))))
            .Opens(("mouse surprised", "The parcel has legs! Where is it going? Show me the way.", Page(Place.Street,
                RunsOff(-60, -130, 430).Moves(500, 0, .2f, 1.6f),
                Friend("mouse", -560, Pose.Run, 1.7f, -430).FacingRight())));
    }

    // The parcel breaks one rule after the other, until it sees the right sign.
    static Node Signs()
    {
        // These are constants so that the static local functions below can use them; signs is an
        // ordinary variable, and Rule has to be given it. Large scales by 1.25 and shifts by -x *
        // .25, which cancel out across: 142.5 + 1.25 * -570 is -570 again. Only the height
        // changes, from -210 to 97 - 262.5 = -165.5. Whoever changes the scale has to change the
        // .25 with it.
        const float x = -570, y = -210;
        Dictionary<string, Sprite> signs = new()
        {
            ["no running"] = "no/🏃🏻",
            ["quiet"] = "🤫",
            ["bin"] = "🚮",
            ["helmet"] = "bike-helmet",
            ["no swimming"] = $"no/{Swimmer}",
            ["stop"] = RoadSigns.Stop,
        };
        // All that it does is large, and stands beside the signs.
        static Node Large(Node does) => Group("does", -x * .25f, 97, 0, 0, does).Sized(1.25f);
        // Same place and size as the hopping parcel in Rule, so the parcel doesn't jump when one
        // takes the place of the other.
        static Node Stands() => Pic(Parcel, x, y, 360);
        static Node Cycles(params IEnumerable<IPiece?> with) => AsOne([Pic(Parcel, x - 10, y + 140, 290), Pic("🚲", x, y - 20, 440), .. with]);
        // Makes one question: the parcel waits on the left, and three signs stand on the right.
        // The names in answer and others have to be keys of signs. The scene in keeps shows the
        // rule being kept, and so it comes only with the right sign.
        static (string, string, Node) Rule(string line, string answer, string[] others, Dictionary<string, Sprite> signs, Node keeps)
        {
            // What it does would tell the sign, so it only stands there.
            var waits = Hops(x, y, 360);
            Node Post(string name, float at) => AsOne(Flat("pole", at, -200, 26, 360, "#8796B5", 10), Panel("sign board", at, 130, 330, 330, Color.White, Pic(signs[name], 0, 0, 285)));
            // Among mixes the answer in with the others, and i is then the place from left to
            // right, not the place in others. The waiting parcel is put on the page here and named
            // again in the answer's Instead, so both must be the same node.
            return (line, answer, Page(Place.SchoolYard, [Large(waits), .. Among(answer, NextQuestion(), others).Select((name, i) =>
            {
                // Gives 20, 375 and 730. The touchable boxes are 340 wide, which leaves 15 between
                // neighbours, and a fourth sign would begin at 1085.
                var at = 20 + i * 355;
                // Post is built twice, once for the sign as it waits and once for the sign after
                // the tap, so that it is still there afterwards. Only the answer also exchanges
                // the waiting parcel for the scene in keeps; a wrong sign adds nothing.
                return Playing(name, at, -30, 340, 660, Post(name, at), [Post(name, at), .. name == answer ? new[] { AsOne(new Instead { of = waits }, Large(keeps)) } : []]);
            })]));
        }
        // Scenes are written in the coordinates before Large enlarges them, around x and y. In the
        // last one the ducks start at x - 300 and 170 apart, and each goes 170 to the right, so
        // every duck ends where the one ahead of it began: -870, -700 and -530 become -700, -530
        // and -360.
        return new TestOneTapPart2().LooksOn(
                Rule("You mustn't run.", "no running", ["helmet", "bin"], signs,
                    AsOne(Stands(), Pic("👟", x + 270, y - 130, 150))),
                Rule("You must whisper here.", "quiet", ["no swimming", "stop"], signs,
                    AsOne(Pic(Asleep, x - 70, y, 360).Wobbles(4, .3f).Wobbles(4, 1.2f), Friend("owl", x + 205, Pose.Hush, .85f, y - 160))),
                Rule("Litter goes this way.", "bin", ["quiet", "no running"], signs,
                    AsOne(Stands(), Pic("banana-skin", x, y + 190, 190).Moves(x + 270, y + 80, .1f, .8f), Pic("🗑️", x + 270, y - 60, 260))),
                Rule("You must wear this on your head.", "helmet", ["bin", "no swimming"], signs,
                    Cycles(Pic("bike-helmet", x - 10, y + 285, 240))),
                Rule("The crocodile wants a friend. You mustn't swim!", "no swimming", ["stop", "helmet"], signs,
                    // It gets another one.
                    AsOne(Pic("scenery/pond", x, y - 90, 740), Pic("rubber-duck", x - 170, y + 20, 260), Friend("🐊", x + 170, Pose.Cheer, .75f, y - 100).Floating())),
                Rule("You must wait at this red sign.", "stop", ["quiet", "helmet"], signs,
                    AsOne([RunsOff(x, y + 60, 360), .. new[] { 0, 170, 340 }.Select(after => Pic("🦆", x - 300 + after, y - 110, 170).Moves(x - 130 + after, y - 110, .1f, 1.6f))])))
            .Opens(("fox surprised", "Stop, parcel! You mustn't run here. Look at the signs!", Page(Place.SchoolYard,
                Friend("fox", -500, Pose.Shout, 1.4f, -430),
                RunsOff(100, -230, 380).Moves(400, 0, .2f, 1.6f))));
    }

    // After five questions the answers change. The parcel asks, and helps itself to what it has asked for.
    static Node Answers()
    {
        // The parcel's place and the ground line that the friends stand on. Most scenes are
        // measured from these, so the parcel stays put between asking and having, and things on
        // the ground are given as floor plus their own height.
        const float x = -560, y = 30, floor = -215;
        // The answers lie on the ground before them.
        static Node Talk(Place place, Node now, params IEnumerable<IPiece?> then) =>
            Page(place, Landscape(new(place), 1.52f, 0, 270), now, LeadsTo([new Instead { of = now }, .. then]));
        // Everything inside Asks is one node, and Talk takes that whole node away when the answer
        // comes. Whatever should still be there afterwards has to be listed again in the second
        // half: the bank, for instance, is written once inside Asks and once after it with the
        // same numbers, so it seems to stand still.
        static Node Asks(params IEnumerable<IPiece?> others) => AsOne([Hops(x, y, 560, Speaks), .. others]);
        // Uses the place and size of the parcel in Asks, so only its picture changes when it has
        // got what it wanted.
        static Node Eats() => Pic(Licks, x, y, 560);
        // A window half as wide as the world, whose Mask cuts off the park at its edges. With it
        // the phone call shows two places at once, the park on the left and Grandma's room on the
        // right. It stands in both halves of the talk, since the first half is removed as a whole.
        static Node Outside() => Group("outside", -480, 0, World.Width / 2, World.Height, new Mask(), Landscape(Place.Park, 1.52f, 0, 270));
        // One shoe is off: its big toe is thick and red.
        static Node Bear(Feeling feels) => AsOne(
            Friend("bear", 280, Pose.SitOnTheGround, 1.15f, floor).Feels(feels),
            Oval(80, floor + 75, 150, 150, "#A87048", "#8A5836"), Oval(80, floor + 62, 84, 74, "#DDAE88"),
            Oval(22, floor + 140, 48, 54, "#A87048", "#8A5836"), Oval(66, floor + 158, 50, 56, "#A87048", "#8A5836"), Oval(128, floor + 160, 92, 100, "#FF7A7A", "#E5484D"));
        // A method and not a variable, because the tree is needed before and after the answer and
        // each half gets a node of its own.
        static Node Oak() => Pic("scenery/oak", 480, 150, 820).Floating();
        (string Line, string Answer, Node Page)[] asked =
        [
            ("Would you like some tea?", "Yes, please.", Talk(Place.LivingRoom,
                Asks(Pic("🫖", -130, floor + 120, 290), Friend("rabbit", 400, Pose.Beg, .92f, floor)),
                // There's more in the pot than in the cup.
                Eats(), Pic("🫖", x + 250, -20, 330).Turned(35), Friend("rabbit", 400, Pose.Drink, .92f, floor, "tea"))),
            ("How much is the kite?", "It's twelve dollars.", Talk(Place.Market,
                Asks(Cord("#FFFFFF", 6, new(262, 200), new(500, 150)), Friend("pip", 90, Pose.Wave, 1.2f, floor).FacingRight(), Pic("🪁", 560, 120, 560)),
                Friend("pip", x, Pose.Hold, 1.35f, floor, "💵").Feels(Feeling.Happy),
                AsOne(Cord("#FFFFFF", 6, new(54, 140), new(640, 200)), Pic(Speaks, 20, -50, 440).Turned(-10), Pic("🪁", 690, 170, 520)).Moves(0, 70, .1f, 1.6f))),
            ("Whose keys are these?", "They're mine.", Talk(Place.Park,
                Asks(Pic(Belongings.Keys, x, -130, 240), Friend("panda", 20, Pose.Shrug, 1, floor), Friend("fox", 560, Pose.Shrug, 1, floor)),
                // They're rather wet.
                Eats(), Friend("fox", 560, Pose.Laugh, 1, floor), Friend("panda", 20, Pose.Hold, 1, floor, Belongings.Keys).Feels(Feeling.Happy),
                Pic("💦", 20, -170, 150).Comes(.3f))),
            ("Excuse me, where is the bank?", "It's on the right.", Talk(Place.Street,
                Asks(Friend("mouse", 20, Pose.Stand, 1.35f, floor), Pic(Bank, 560, 70, 640).Floating()),
                Pic(Bank, 560, 70, 640).Floating(), Friend("mouse", x, Pose.Wave, 1.35f, floor), RunsOff(-60, -10, 380).Moves(260, 0, .1f, 1.6f))),
            ("What does she do?", "She is a firefighter.", Talk(Place.Street,
                Asks(Friend(Jobs.Firefighter, 20, Pose.Hold, .83f, floor, "🧯"), Pic("🚒", 580, 40, 620).Floating()),
                // It wants to be rescued at once.
                Friend(Jobs.Firefighter, -440, Pose.Carry, .92f, floor, Parcel), Pic("❤️", -170, 130, 170).Comes(.3f), Pic("🚒", 370, 90, 740).Floating())),
            ("How do you get to school?", "I go by bus.", Talk(Place.SchoolYard,
                Asks(Friend("owl", 20, Pose.Stand, 1.1f, floor), Pic("🎒", 330, floor + 110, 260)),
                AsOne(Pic(Parcel, -250, 345, 230), Pic("🚌", -60, 70, 740).Floating()).Moves(-150, 0, .1f, 1.6f), Friend("owl", 600, Pose.Run, 1.1f, floor))),
            ("What's the matter?", "My foot hurts.", Talk(Place.Hospital,
                Asks(Bear(Feeling.Cries)),
                // It wants a plaster, too.
                Pic(Parcel, x, y, 560).Floating(), Pic("🩹", x + 150, 215, 180), Bear(Feeling.Happy), Pic("🩹", 128, floor + 160, 140).Comes(.2f))),
            ("Can I have a stamp, please?", "Here you are.", Talk(Place.Street,
                Asks(Friend("mei", 20, Pose.Hold, 1.1f, floor, "stamp 🌷"), Pic(PostOffice, 560, 70, 660)),
                Eats(), Pic("stamp 🌷", x + 26, -155, 140).Turned(-8).Comes(.1f), Friend("mei", 20, Pose.Laugh, 1.1f, floor), Pic(PostOffice, 560, 70, 660))),
            ("What are those?", "Those are mangoes.", Talk(Place.Garden,
                Asks(Friend("pip", 20, Pose.PointUp, 1.35f, floor).FacingRight(), Oak(), Pic("🥭", 360, 320, 190), Pic("🥭", 620, 270, 190)),
                Friend("pip", -330, Pose.Cheer, 1.35f, floor), Oak(), Pic(Speaks, 480, -20, 440),
                Pic("🥭", 360, 320, 150).Moves(480, -130, .1f, .7f), Pic("🥭", 620, 270, 190))),
            ("Can I speak to Fox, please?", "Sorry, he isn't here.", Talk(Place.LivingRoom,
                AsOne(Outside(), Asks(Pic("📞", -300, y - 30, 330)), Friend("grandma", 480, Pose.Phone, .95f, floor)),
                // He's out with the parcel.
                Outside(), Friend("fox", -190, Pose.Laugh, 1, floor), Pic(Speaks, -570, y - 40, 440), Pic("📞", -795, y - 20, 220),
                Friend("grandma", 480, Pose.Phone, .95f, floor).Feels(Feeling.Surprised))),
        ];
        // The answers keep the order of asked, and the pages and cards below do the same. The
        // numbers 4 and 9 are the indices of the last question in each group of five that Chunk
        // makes further down, so they have to be changed together with the number of questions or
        // the size of a group.
        var part = new C6_L25_V8 { _Answers = [.. asked.Select(a => a.Answer)], _spilits = [4, 9], isRelated = true, correctDelay = 1.8f, tapDelay = 1.6f };
        // One page for each question, in the order of asked, and held back by Later, so the
        // child's index is the question's index.
        part._relatedParent = Group("talks", 0, 0, 0, 0, asked.Select(a => Later(a.Page)));
        // The ten answers come in two groups of five, and the words to choose from change with the
        // group. The groups keep the order of asked, so an answer has to stand in the same five as
        // its question.
        part._groupParent = Group("answers", 0, 0, 0, 0, asked.Chunk(5).Select((group, g) =>
        {
            var cards = Group($"group {g}", 0, 0, 0, 0, group.Select((a, i) =>
            {
                // i % 3 - 1 gives -1, 0 and 1, so the columns are -625, 0 and 625, and cards 570
                // wide leave 55 between them. The count starts again after three, so the fourth
                // and fifth card of a group are given the columns of the first two, at the same
                // height.
                var card = WordCard(a.Answer, 570, 130, (i % 3 - 1) * 625, -305);
                // Reaches into the card by the names of its children, so this depends on how
                // WordCard builds it: a card without a label at face, text would fail here. The
                // smaller print is for whole sentences on one card.
                card["face"]["text"].Get<Label>()!.FontSize = 54;
                return card.Calls(part.OnCardClick);
            }));
            // The first group is there from the start, and the later one waits.
            return g == 0 ? cards : Later(cards);
        }));
        // The backdrop comes first and the cards last, so the pages lie over the backdrop and the
        // answer cards over the pages.
        return Asked(part, [.. asked.Select(a => a.Line)], new Backdrop(Place.LivingRoom), part._relatedParent, part._groupParent)
            .AskedBy(Cousin)
            .Opens(("mouse tired", "Got you! Now the parcel is asking questions. What do you say?", Page(Place.Park,
                Friend("mouse", -330, Pose.Hug, 1.8f, -430),
                Hops(260, -150, 560, Speaks))));
    }

    /// <summary>
    /// Asks for four words that are typed in. The parcel's label shows the first letter and one
    /// line for each letter still missing, and when the word is right the full label takes its
    /// place.
    /// </summary>
    static Node Station()
    {
        // Each Written takes the sentence, the word, the landscape, what the parcel wears or
        // carries, and the thing that is meant. Whatever follows these five is seen only after the
        // word is right, which is why the bear with its milk and the quick snail stand at the end.
        return TypesOn(
                Written("We buy milk here. What is it?", "shop", new(Place.Street),
                    // It has drunk some already.
                    Cut("M -700 42 Q -650 -8 -600 22 Q -550 -8 -500 42 Q -550 62 -600 44 Q -650 62 -700 42 Z", 4, Color.White, "#E8EEF6"),
                    AsOne([Pic(Shop, 170, 110, 720).Floating(), Box(480, -155, 260, 130, 14, "#C98F55", "#A9713D"), .. SideBySide(2, 110).Select(x => Pic("🥛", 480 + x, -20, 150))]),
                    Friend("bear", 790, Pose.Drink, .9f, -235, "🥛")),
                Written("It's long, and there's a number five on it.", "bus", new(Place.SchoolYard), Pic("peaked-cap", -600, 310, 290),
                    AsOne(Pic("🚌", 290, 20, 760).Floating(), Panel("sign", 290, 235, 150, 110, Color.White, Text("5", 100, 0, 0, 120, 105, weight: 800))),
                    Pic("💨", 800, 0, 330).Comes(.1f)),
                Written("It's yellow, and it's stuck in the traffic jam.", "taxi", new(Place.Street), Pic("🧳", -870, -150, 300),
                    AsOne(Pic("🚗", -60, 55, 400), Pic("🚙", 740, 55, 400), Pic("🚕", 330, 20, 700).Floating()),
                    // Somebody is quicker.
                    Pic("🐌", 60, -180, 190).Moves(480, -180, .1f, 1.8f)),
                Written("We take coins and notes to this building.", "bank", new(Place.Market), Pic("🎩", -600, 330, 260), Pic(Bank, 290, 100, 700).Floating(),
                    Pic("💰", 730, -90, 330).Comes(.1f)))
            .Opens(("fox happy", "We need its name on the parcel. Let's practise writing!", Page(Place.Station,
                Friend("fox", -430, Pose.Write, 1.4f, -430),
                Hops(400, -180, 480))));

        // Its word begins on the parcel's label.
        static (string, string, Node) Written(string line, string word, Backdrop where, Node has, Node thing, params IEnumerable<IPiece?> then)
        {
            // Both labels are made here, so the full word lands exactly where the unfinished one
            // was, at the same slant.
            static Node Label(string text) => Panel("label", -600, -175, 420, 130, Color.White, Text(text, 92, 0, 0, 400, weight: 800)).Turned(-4);
            // "shop" becomes "s _ _ _" and "bus" becomes "b _ _". The word needs at least one
            // letter, because word[..1] throws on an empty one; a word of a single letter would be
            // shown whole.
            var begins = Label(word[..1] + string.Concat(word[1..].Select(_ => " _")));
            // The page itself is made for the street each time, and the landscape from where is
            // laid over it. The label in begins is placed before the thing and named again in
            // Instead, so it has to be this one node and not a second call of Label.
            return (line, word, Page(Place.Street,
                Landscape(where, 1.35f, 0, 150),
                Glow(290, 60),
                Pic(Parcel, -600, 30, 640).Floating().Shining(),
                has.Shining(),
                begins,
                thing.Shining(),
                LeadsTo([new Instead { of = begins }, Label(word).With(new PopUp()), .. then])));
        }
    }

    // Who answers is seen as soon as the number is right.
    static Node Calls()
    {
        (Contact Contact, Place Place, Node Trouble, Node Answers)[] calls =
        [
            (new("👩🏻‍🚒", "119", "There's a fire! Call the firefighter.", "We're coming!"), Place.Kitchen,
                Hops(0, -90, 620, Speaks),
                View(Place.Street, 1.3f, 0, 60, Friend("👩🏻‍🚒", -470, Pose.Run, 1.1f, -450), Pic("🚒", 330, -60, 900).Moves(250, -60, .1f, 1))),
            (new("grandma", "4072", "Is it Grandma's parcel? Call her.", "Hello, darling! No, it isn't my parcel."), Place.LivingRoom,
                Hops(0, -90, 620, Speaks),
                View(Place.LivingRoom, 1.3f, 0, 60, Friend("grandma", -230, Pose.Phone, 1.3f, -480), Pic("☎️", 430, -200, 480))),
            (new("👨🏻", "883", "Call the man at the help desk.", "How can I help you?"), Place.Station,
                Hops(0, -90, 620, Speaks),
                // It's quicker than its call.
                View(Place.Station, 1.3f, 0, 60, Friend("👨🏻", -330, Pose.Phone, 1.1f, -440).Feels(Feeling.Surprised), Pic(Speaks, 330, 40, 520),
                    Box(0, -380, 1400, 330, 30, "#F4F7FF", "#D5DEF2"), Box(0, -205, 1480, 50, 20, "#3D7BE0"), Text("HELP", 130, 0, -300, 600, 150, "#3D7BE0", weight: 800))),
            (new("👩🏻‍⚕️", "5619", "It has toothache! Call the dentist.", "Open wide, please!"), Place.Bathroom,
                Hops(0, -90, 620, Speaks),
                // It opens its lid.
                View(Place.Hospital, 1.3f, 0, 60, Dentist(-430, Pose.Hold, 1.3f, -450, "dentists-mirror"), Pic(Hurts, 370, -60, 760).Leaves(1), Pic(Ajar, 370, -60, 760).Comes(1.1f))),
        ];
        // TestDial makes a complete telephone test, and the rest of the method rearranges it.
        // Children are found by name, by index or by position, so a change to TestDial's layout
        // has to be followed here.
        var group = On(Place.Kitchen, TestDial([.. calls.Select(c => c.Contact)]));
        var part = group.Get<TestPart>()!;
        // Goes with _relatedParent, which is filled further down with one answer scene for each
        // call.
        part.isRelated = true;
        // Who can be called is large, and so is the parcel's trouble.
        group["mouse"].Destroy();
        // The keys are known by their child "display", and the list by standing at x -640, give or
        // take 1. Both are looked up before anything is moved, because the next lines put the list
        // at 235, where this test would no longer find it. First throws if nothing fits.
        var (keys, list) = (group.Children.First(piece => piece.Child("display") is not null), group.Children.First(piece => MathF.Abs(piece.Position.X + 640) < 1));
        (keys.Zoom, keys.Position) = (.82f, new(690, 30));
        (list.Position, list.Size) = (new(235, 30), new(400, 690));
        // The rows are fetched by the contact's Who and brought into the order of calls. Every
        // step below that works by index relies on this order.
        Node[] rows = [.. calls.Select(call => list[call.Contact.Who])];
        (Node, string)[] people = [(Friend(Jobs.Firefighter, 0), "🚒"), (Friend("grandma", 0), "🏠"), (Friend("👨🏻", 0), "help-desk"), (Dentist(0, Pose.Stand, 1, 0), "🦷")];
        // Zip pairs by place only, so people has to list the callers in the order of calls. It
        // also stops at the shorter of the two: a fifth call without a fifth person would keep its
        // row unchanged, and nothing would report it.
        foreach (var (row, (who, job)) in rows.Zip(people))
        {
            // The first child leaves the row at once, so row[0] on the next line is already the
            // child that came after it. Turning the two lines round would move the wrong one and
            // then remove it.
            row[0].Destroy();
            row[0].Position = new(0, -125);
            who.Position = new(0, -205);
            // A radius of 115 is half of 230, so the square Mask becomes a circle. The figure is
            // made smaller and set lower inside it, and the blue box fills the circle behind it.
            row.Add(Group("photo", -60, 30, 230, 230, new Mask { Radius = 115 }, Box(0, 0, 230, 230, 0, "#BFE3F5"), who.Sized(.42f)).Shining());
            row.Add(Pic(job, 125, -10, 130));
        }
        // List and keys are one large phone.
        group.Add(Panel("phone", 482, 30, 920, 740, "#5B6CB8")).Index = 0;
        // One landscape for each call, in the order of calls. They are moved to the left, since
        // the phone covers the right side from about 22 to 942.
        var places = group.Add(Group("places", 0, 0, 0, 0, calls.Select(c => Landscape(new(c.Place), 1.3f, -280, 60))));
        // Index 0 is the very back. The phone was put there a moment ago, and the places now slip
        // in behind it, so the order ends as places, phone, list and keys. The other way round,
        // the landscapes would cover the phone.
        places.Index = 0;
        // Rows and Places both follow calls, so the row and the landscape with the same index
        // belong to the same call.
        list.Add(new TwoNumbers { Rows = rows, Places = places });
        // The trouble stands in a group at -480, so a parcel written at x 0 appears left of the
        // phone. The scene of whoever answers is in LeadsTo and comes after it. Each pair waits in
        // Later, in the order of calls.
        part._relatedParent = group.Add(Group("answers", 0, 0, 0, 0, calls.Select(c => Later(Group("call", 0, 0, 0, 0, Group("trouble", -480, 0, 0, 0, c.Trouble).Shining(), LeadsTo(c.Answers))))));
        return group.Opens(("mouse worried", "Perhaps somebody is looking for it. Let's phone!", Page(Place.Kitchen,
            Friend("mouse", -430, Pose.Phone, 1.9f, -430),
            Hops(330, -180, 480))));
    }

    // Everybody gets what they need, and begins.
    static Node Tools()
    {
        const float size = 1.1f;
        // They all try, and the parcel stays closed.
        (string Line, string Then, Node Tries, (Sprite Tool, string Who, Pose Works)[] People)[] asked =
        [
            ("The firefighter is on the left, and the builder is on the right.", "Psssh and bang! They're working together.",
                Tried(Place.Playground, Pic("💥", 250, 190, 300).Comes(.2f),
                    Pic(Speaks, 0, -110, 640), Foam(), Works(Jobs.Firefighter, -600, Pose.Hold, "🧯"), Works(Jobs.Builder, 600, Pose.Hold, "🔨")),
                [("🧯", Jobs.Firefighter, Pose.Hold), ("🔨", Jobs.Builder, Pose.Hold)]),
            ("The doctor is on the right, and the gardener is on the left.", "The rose has no fever tonight.",
                Tried(Place.Garden, Pic("🌹", 0, 130, 460), Pic(Ajar, 0, -215, 420), Works("👩🏻‍🌾", -560, Pose.Hold, "watering-can"), Works("👩🏻‍⚕️", 540, Pose.Hold, "🌡️")),
                [("watering-can #3D9BFF", "👩🏻‍🌾", Pose.Water), ("🌡️", "👩🏻‍⚕️", Pose.Explain)]),
            ("Grandpa and the reporter are going for a walk.", "\"How do you feel, Grandpa?\" \"Fast!\"",
                Tried(Place.Park,
                    AsOne(Friend("grandpa", -250, Pose.Cheer, .8f, -65, "walking-stick").Floating(), RunsOff(-250, -210, 400), Pic("💨", 40, -260, 230)).Moves(-150, 0, .1f, 1.6f).Shining(),
                    Reporter(Works(Helpers.Writes, 540, Pose.Point, "🎤"))),
                [("walking-stick", "grandpa", Pose.Run), ("🎤", Helpers.Writes, Pose.Ask)]),
            ("The waiter is on the right, and the hairdresser is on the left.", "Is that hair, or is it spaghetti?",
                Tried(Place.Restaurant, Pic(Licks, 0, -130, 640), Spaghetti(), Works(Salon.Hairdresser, -560, Pose.Point),
                    Pic(Salon.Comb, -230, 60, 260).Bobs(0, -90, .2f).Bobs(0, -90, 1),
                    Works(Jobs.Waiter, 600, Pose.Hold, "🍝"), Pic(Drinks.Menu, 790, -190, 210).Turned(14)),
                [(Salon.Comb, Salon.Hairdresser, Pose.Hold), (Drinks.Menu, Jobs.Waiter, Pose.Hold)]),
        ];
        // Wraps what happens when both people use their tools, with a glow behind everything. The
        // result is already a LeadsTo, and the panel below adds it as its last child.
        static Node Tried(Place place, params IEnumerable<IPiece?> there) => LeadsTo(View(place, 1.3f, 0, 60, [Glow(0, 0), .. there]));
        static Node Works(string who, float x, Pose pose, Sprite? tool = null) => Friend(who, x, pose, 1.1f, -430, tool).Shining();
        static Node Reporter(Node person) => person.Dressed("#4F7DE0", "#2E3F6E", Press);
        // Three rows of bubbles, nine low down, eight and four higher up, 78 apart and each 170
        // wide, so they run into one another. Every second bubble is 24 higher: the row at 110
        // goes 110, 134, 110 and so on, which makes the edge uneven.
        static Node Foam() => AsOne(new[] { (9, -385), (8, 110), (4, 190) }.SelectMany(row =>
            SideBySide(row.Item1, 78).Select((x, i) => Oval(x, row.Item2 + i % 2 * 24, 170, 140, Color.White, "#DCE9F7"))));
        // Fifteen strands, from i = -7 to 7, alike on both sides. All begin close together near
        // the top and spread outwards, and since y runs downwards here, the outer ones hang lower:
        // the middle strand ends at (0, -112), the last one at (280, 126). The colours take turns,
        // for negative i as well.
        static Node Spaghetti() => AsOne(
        [
            .. Enumerable.Range(-7, 15).Select(i => Stroke($"M {i * 8} -165 Q {i * 34} -175 {i * 40} {Math.Abs(i) * 34 - 112}", 30, i % 2 == 0 ? "#F9DC83" : "#EFC65A")),
        ]);
        // Two people have to be served in each question, hence trueMaxCount 2. The sentences that
        // follow are given once as text and once as speech, in the same order as the questions.
        var part = new C6_L25_V11
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            trueMaxCount = 2,
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = Spoken(asked.Select(a => a.Then)),
        };
        // Counts on through all questions and isn't set back, so no letter is used twice: a and b
        // for the first question, c and d for the second, up to h for the fourth.
        var next = 'a';
        // Read by the index of the question, so it needs an entry for every row of asked; one too
        // few would throw.
        Place[] places = [Place.Playground, Place.Garden, Place.Park, Place.Street];
        // Their clothes would tell what they need, so they put them on only then.
        static string AtHome(string who) => who switch
        {
            Jobs.Firefighter => "👱🏼‍♀️",
            Jobs.Builder => "👱🏼‍♂️",
            "👩🏻‍🌾" or "👩🏻‍⚕️" => "👩🏻",
            Jobs.Waiter => "👨🏽",
            _ => who,
        };
        // Draws somebody at work, with the same size and ground line as the waiting figure, so the
        // change of clothes happens on the spot. Only Helpers.Writes goes through Reporter as
        // well, and she waits without those clothes.
        static Node Person(string who, float x, Pose pose, Sprite? holds = null)
        {
            var person = Friend(who, x, pose, size, -395, holds).Shining();
            return who == Helpers.Writes ? Reporter(person) : person;
        }
        // Building a panel also fills the lists of part and uses up letters. ToArray makes this
        // happen once, here, before Asked is given the part; a lazy Select would do it again with
        // every pass and add every card twice.
        var panels = asked.Select((a, asks) => Group("pairs", 0, 0, 0, 0, [Landscape(new(places[asks]), 1.4f, 0, 190), Glow(0, 0), Hops(0, -235, 340), .. a.People.SelectMany((p, i) =>
        {
            // The first person of a row stands on the left and the second on the right, so the
            // table has to follow the sentence's left and right, not its order: the gardener is
            // listed before the doctor, though the sentence names the doctor first. The letter
            // ties card, place and answer together.
            var (id, x) = ($"{next++}", i == 0 ? -590 : 590);
            var waits = Friend(AtHome(p.Who), 0, Pose.Shrug, size, -395).Shining();
            // The place is a clear area of 560 by 740 where a card can be dropped. It holds the
            // waiting figure and, held back as "right", the same person dressed and at work, who
            // replaces the waiting one through Instead. The worker holds the tool from the card,
            // except with Pose.Water, where none is passed.
            var (card, place) = (DragCard(id, 290, 290, p.Tool), Group(id, x, -40, 560, 740, new Shape { Color = Color.Clear }, waits,
                Later("right", AsOne(new Instead { of = waits }, Person(p.Who, i == 0 ? 110 : 0, p.Works, p.Works == Pose.Water ? null : p.Tool)))));
            // One entry for each person goes into all five lists in the same step, so they stay
            // level: index 3 is the same person everywhere. The answer pairs the letter of the
            // card with that of the place, which are the same here, as in "a,a". With two people
            // to a question, four questions make eight entries.
            part.dragItems = [.. part.dragItems, new() { _identifier = id, _sprite = p.Tool }];
            part.slotItems = [.. part.slotItems, new() { _identifier = id }];
            part.problems = [.. part.problems, new() { _answer = $"{id},{id}" }];
            part.dragItemList = [.. part.dragItemList, card];
            part.slotItemList = [.. part.slotItemList, place];
            // The cards lie crossed: the tool of the person on the left starts on the right, and
            // the other way round, so its place doesn't tell whose it is. At 155 and -155, cards
            // 290 wide leave 20 between them.
            var home = Home(card, i == 0 ? 155 : -155, 90);
            // The home keeps its place for the card, but its own shape isn't drawn.
            home.Get<Shape>()!.Enabled = false;
            return new[] { place, home };
        }), a.Tries])).ToArray();
        return Asked(part, [.. asked.Select(a => a.Line)], Own(part, panels))
            .Opens(("fox worried", "Who can open this parcel? Give everybody the right tool.", Page(Place.Playground,
                Glow(0, 0),
                Friend("fox", -430, Pose.Pull, 1.4f, -430).AtIt().Shining(),
                Pic(Parcel, 60, -180, 480).Wobbles(4, .3f).Wobbles(4, 1.2f).Shining())));
    }

    // Four high cards, each with one thing that fills it.
    static Node Opposites()
    {
        // Somebody stands behind the price, and buys it or can't.
        static Node Priced(string price, Node kite, Node buyer) => Page(Place.Market,
            kite, LeadsTo(new Instead { of = kite }, buyer), Panel("sign", 0, -300, 600, 330, Color.White, Text(price, 250, 0, 0, 580, 320, weight: 800)));
        static Node Kite() => Pic("🪁", 0, 150, 640);
        // Through its open door one goes in, and another comes out with her suitcase.
        static Node Bus(Node arrow, Node who, Node then) => Page(Place.Street,
        [
            Box(120, 30, 700, 860, 60, "#FFC93C", "#F08F1E"), Box(120, 270, 700, 250, 0, "#8FE0FF", "#4FB6F0"),
            Box(60, -40, 400, 700, 30, "#4A4468", "#2F2A4A"), Box(60, -400, 440, 60, 16, "#8796B5"),
            arrow, who, LeadsTo(new Instead { of = who }, then),
        ]);
        // The big glass gives way to Mouse with a smaller one. The stroke is her straw: as y runs
        // downwards in a path, its start at (150, 380) lies in the glass at (150, -300), and its
        // end at (6, 20) is up at her face.
        static Node Full(Node glass) => Page(Place.Kitchen, glass, LeadsTo(
            new Instead { of = glass }, Friend("mouse", -60, Pose.Beg, 2.2f, -520),
            Stroke("M 150 380 L 110 0 Q 104 -26 80 -18 L 6 20", 26, "#F2647A"), Pic(Drinks.Glass("#FF8A3D", 95), 150, -300, 600)));
        // Makes the picture for a name, and a new one with each call, as "far" or "full" turn up
        // in several questions. "empty" has no line of its own and is caught by the last one, so a
        // misspelt name would also show the empty glass and not fail.
        static Node Photo(string name) => name switch
        {
            "cheap" => Priced("$1", Kite(), Friend("pip", 0, Pose.Hold, 1.6f, -330, "🪁").Feels(Feeling.Happy)),
            "near" => Page(Place.Hills, Pic("🏡", 0, -40, 720), LeadsTo(Friend("pip", -170, Pose.Wave, 1, -500))),
            "full" => Full(Pic(Drinks.Glass("#FF8A3D", 95), 0, 0, 1000)),
            "get off" => Bus(Pic("⬅️", -170, 400, 260),
                AsOne(Friend("mouse", -40, Pose.Jump, 1.5f, -440), Pic("🧳", -210, -400, 260)),
                AsOne(Friend("mouse", -60, Pose.Cheer, 1.9f, -530), Pic("🧳", 200, -390, 280))),
            "closed" => Page(Place.Street, Pic("shop-door-closed", 0, 0, 890), LeadsTo(Pic("🔒", 190, -250, 330).Comes(.1f))),
            "far" => Page(Place.Hills, Oval(60, -330, 900, 760, "#9BD87A", "#6FBF62"), Pic("🏡", 60, 130, 250), LeadsTo(Friend("pip", -160, Pose.UseATelescope, 1, -500))),
            "expensive" => Priced("$100", Kite(), Friend("fox", 0, Pose.Hold, 1.2f, -330, "👛").Feels(Feeling.Sad)),
            "open" => Page(Place.Street, Pic("shop-door-open", -10, 0, 830), LeadsTo(Friend("rabbit", 60, Pose.Beckon, 1.1f, -500))),
            "get on" => Bus(Pic("➡️", -170, 400, 260), MouseFromBehind(20, Pose.Walk, 1.4f, -430), MouseFromBehind(60, Pose.Walk, 1, -360)),
            _ => Page(Place.Kitchen, Pic(Drinks.Empty, 0, 0, 1000), LeadsTo(Friend("mouse", 60, Pose.Shrug, 1.4f, -500))),
        };
        (string Line, string[] Pictures, string One, string Other)[] asked =
        [
            ("One kite is cheap, and one is expensive.", ["cheap", "near", "expensive", "far"], "cheap", "expensive"),
            ("One house is near, and one is very far away.", ["open", "far", "near", "closed"], "near", "far"),
            ("One glass is full, and one is empty.", ["full", "expensive", "cheap", "empty"], "full", "empty"),
            ("Some people are getting on, and some are getting off.", ["far", "get off", "near", "get on"], "get on", "get off"),
            ("Monday: \"Come in!\" Sunday: \"Come back tomorrow!\"", ["closed", "open", "full", "empty"], "open", "closed"),
        ];
        var part = new TestTwoTapPart { tapDelay = 2, correctDelay = 2.1f };
        // The answers are numbers in the long card list, where question i has the cards from i * 4
        // to i * 4 + 3. The first question gives "0,2". The second gives "6,5", because near is
        // its third picture and far its second. This holds only if every row has exactly four
        // pictures and both answers are among them.
        part.m_Answer = [.. asked.Select((a, i) => string.Join(',', new[] { a.One, a.Other }.Select(name => i * 4 + Array.IndexOf(a.Pictures, name))))];
        // The pictures of all questions run on in one list, and each card passes its index to
        // OnCardClick, the same count as in m_Answer. Across, i % 4 - 1.5 gives -708, -236, 236
        // and 708, so cards 394 wide leave 78 between them.
        part.CardList = [.. asked.SelectMany(a => a.Pictures).Select((name, i) => Pictured(name, Photo(name), (i % 4 - 1.5f) * 472, 24, 394, 690).Calls(part.OnCardClick, i))];
        // Chunk(4) takes the list apart again, so that the cards of one question stand together as
        // one panel.
        return Asked(part, [.. asked.Select(a => a.Line)], Landscape(new(Place.Hills, Mood.Night), 1.2f, 0, 100), Own(part, part.CardList.Chunk(4).Select(four => AsOne(four))))
            .Opens(("mouse surprised", "Is the parcel full or empty? Find two opposites each time!", Page(Place.Hills, Mood.Night,
                Friend("mouse", -330, Pose.Carry, 1.9f, -430, Parcel),
                Friend("fox", 430, Pose.Listen, 1.4f, -430))));
    }

    // First the small word, and then the thing.
    static Node Pointing()
    {
        // The place of a word here is the name of its card, 0 to 3, and the first half of an
        // answer. The things are named 4 to 8, so words and things never share a name.
        string[] words = ["this", "that", "these", "those"];
        // What is "this" is near, and what is "that" far away. The parcel comes for whatever is found.
        const float near = -560, far = 290, parcel = -130;
        static Node Comes(string does = Speaks) => Pic(does, parcel, -180, 400).Comes(0);
        // What is in a hand stays there, and is licked.
        static Node Holds(string name, string who, Sprite thing) => Playing(name, near, -60, 520, 800,
            Friend(who, near, Pose.Carry, 1.45f, -430, thing),
            Comes(Licks), Friend(who, near, Pose.Carry, 1.45f, -430, thing).Feels(Feeling.Surprised));
        // Called once for the mango in the tree and once for the one that flies to the parcel, so
        // both start at the same point.
        static Node Mango() => Pic("🥭", far, 190, 220);
        static Node Keys() => Pic(Belongings.Keys, far - 140, 125, 230);
        static Node Owl(Pose pose) => Friend("owl", near, pose, 1.5f, -430).OnFace(Pic("round glasses", 0, 0, 0), .1f, .85f);
        // What is named 4, 7 and 8 is near, and 5 and 6 are far away; 4 and 5 are single things,
        // the others several. "8" is the last line, which would also catch any unknown name.
        static Node Thing(string name) => name switch
        {
            "4" => Holds(name, "mei", "🍑"),
            "5" => Playing(name, far, 190, 330, 300, Mango(), Comes(), Mango().Moves(parcel, -260, .1f, .6f)),
            "6" => Playing(name, far - 140, 125, 330, 300, Keys(), Comes(), Keys().Moves(parcel, -265, .1f, .7f), Friend("🐦", far - 140, Pose.Cheer, .7f, 75).Floating()),
            "7" => Playing(name, near, -60, 520, 800, Owl(Pose.Stand), Owl(Pose.Nose), Pic("💡", near + 350, 240, 230).Comes(.3f)),
            _ => Holds(name, "jun", Stamps),
        };
        (string Line, string Word, string Thing, string Other, Place Place)[] asked =
        [
            ("There's one peach in my hand.", "this", "4", "5", Place.Meadow),
            ("The keys are on the roof!", "those", "6", "8", Place.Hills),
            ("I'm holding ten stamps.", "these", "8", "5", Place.Park),
            ("One mango, high in the tree.", "that", "5", "4", Place.Garden),
            ("My glasses are on my nose!", "these", "7", "6", Place.Meadow),
        ];
        // An answer is the word's index and the thing's name, in the order in which they are
        // tapped. "this" with the peach is "0,4", and "those" with the keys is "3,6". A word that
        // isn't in words would give -1, which no card is called.
        var part = new C6_L25_V13 { spilitindex = 4, m_Answer = [.. asked.Select(a => $"{Array.IndexOf(words, a.Word)},{a.Thing}")], isRelated = true, tapDelay = 2, correctDelay = 2.1f };
        // The four words stand below one another on the right, at 300, 130, -40 and -210. They are
        // 140 high, which leaves 30 between them. They belong to no single question and stay for
        // all five.
        part.CardList = [.. words.Select((word, i) => Named($"{i}", WordCard(word, 290, 140, 785, 300 - i * 170)))];
        foreach (var card in part.CardList) card.Calls(part.OnCardClick);
        part._relatedParent = Group("things", 0, 0, 0, 0, asked.Select(a =>
        {
            string[] there = [a.Thing, a.Other];
            // The far side has room for one piece of scenery: the tree if the mango is there,
            // otherwise the house, whose roof the keys need. So 5 and 6 can't be in one question.
            // Each question also pairs one near thing with one far one, because the near things
            // all stand in the same spot.
            return Later(Page(a.Place,
            [
                Landscape(new(a.Place), 1.25f, 0, 130),
                there.Contains("5") ? Pic("scenery/oak", far, 30, 880).Floating() : Pic("🏠", far, -30, 700).Floating(),
                .. there.Select(name => Thing(name).Calls(part.OnCardClick)),
            ]));
        }));
        return Asked(part, [.. asked.Select(a => a.Line)], [new Backdrop(Place.Meadow), part._relatedParent, .. part.CardList])
            .AskedBy("mei", "jun", "jun", "mei", "owl")
            .Opens(("grandma happy", "Good morning! First this, that, these or those. Then the thing!", Page(Place.Garden,
                Friend("grandma", -430, Pose.Explain, 1.2f, -430),
                Hops(330, -180, 480))));
    }
}
