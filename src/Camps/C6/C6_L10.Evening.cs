/*
 * Builds three activities of one lesson as node trees, each with the part that runs it. V4 tells
 * ten units and then opens a card quiz, V7 asks six questions with two good answers each, and V8
 * has dishes dragged to two tables. Each method fills local tables of lines and pictures first,
 * derives pictures and answers from them, and returns the finished tree. The parts find their
 * nodes afterwards by child name, such as "question", "clicked", "right" or "content1", and by
 * position in a list. Names, order and counts here must therefore agree with the constants and
 * lookups in the part classes.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Nobody has any money, but everybody can wash up.
public sealed partial class C6_L10
{
    /// <summary>
    /// The tale and the quiz share one node: after the last unit C6_L10_V4 calls setStart on the
    /// quiz, which hides "content" and shows "question".
    /// </summary>
    public Node V4()
    {
        // Night and Kitchen fix the place, the mood and the height of 60, so a unit chooses only
        // its zoom, its sideways shift and its pieces.
        static Node Night(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Restaurant, Mood.Night, zoom, x, 60, with);
        static Node Kitchen(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Kitchen, Mood.Evening, zoom, x, 60, with);
        // Four stacks of plates one above the other, at heights -320, -100, 120 and 340. The odd
        // ones stand 18 further right, so Tower(400) goes 400, 418, 400, 418 and looks crooked.
        static Node[] Tower(float x) => [.. Enumerable.Range(0, 4).Select(i => Pic("plates", x + i % 2 * 18, -320 + i * 220, 330).Floating())];
        // The jelly and the two shake points share the height -60, so it moves only sideways, 18
        // to either side of its own place.
        var jelly = Pic("red jelly", 0, -60, 620).Floating();
        Node[] shakes = [Group("left", -18, -60, 0, 0), Group("right", 18, -60, 0, 0)];
        // It starts stopped. C6_L10_V4 looks for the first AnimateVibrate below the picture of
        // unit 9, starts it when that unit is shown and stops it when the unit has been told.
        // Another one placed before it in that unit would be moved instead.
        var wobbling = Named("a4", jelly.With(new AnimateVibrate { m_Position = shakes, m_PeriodTime = .3f, isAnimStop = true }));
        // One object is handed both to Told and to Asking, so that the quiz which the units open
        // is the one that holds the questions.
        var quiz = new C6_L10_V4_CardQuiz();

        // Somebody needs one of three things.
        static QuestionPage Needs(string line, string thing, string others, int at, Place place, Node who, params IReadOnlyList<IPiece?> happens)
        {
            // The wrong things come as one string and must be parted by a comma and a space, or a
            // name would keep its blank and miss the cases below.
            List<string> things = [.. others.Split(", ")];
            // The right card goes in at the given place, counted from 0: "purse, bill" with
            // "chair" at 1 becomes purse, chair, bill. With two others, a place above 2 throws.
            things.Insert(at, thing);
            // The background shifts with the place of the right card, by -200, 0 or 200. The one
            // who needs something comes before the table, and the three cards come last.
            return new(line, thing, View(new(place, Mood.Evening), 1.4f, at * 200 - 200, 60, [who, Table(280, -440, 1240, 190, "#FFF3D6"), .. things.Select((name, i) =>
            {
                // The cards stand at -130, 280 and 690. The pictures that callers pass for a right
                // answer repeat these numbers, like the chair at 280 for place 1, so they have to
                // move together with this formula.
                var x = i * 410 - 130;
                // Names of cards are words to be read and not always names of pictures. Only
                // "plates" falls through to its own name here, and "dessert" is drawn as the red
                // jelly.
                Sprite look = name switch { "bill" => Bill, "chair" => "🪑", "purse" => "👛", "coins" => "🪙", "dessert" => "red jelly", _ => name };
                // Only the right card carries a list of what happens. It begins with an Instead
                // that points at the very node of the one who asked, so that the new figure stands
                // in for the old one and not beside it.
                return name == thing ? Spot(name, x, -70, 380, 400, Pic(look, x, -70, 390).Floating(), [new Instead { of = who }, .. happens]) : Spot(name, x, -70, 380, 400, Pic(look, x, -70, 390).Floating());
            })]));
        }

        // The order counts, since C6_L10_V4 knows two units by number: 3, where Fox says he isn't
        // here, and 9, where the jelly wobbles. A unit put in before them shifts both, and the
        // constants there must follow.
        var scene = Told(new C6_L10_V4(),
        [
            Unit([(Waiter, "Here is your bill, please.")], Night(1.6f, 0, Friend(Waiter, -330, Pose.Point, 1.5f, -560, Bill).FacingRight(), Friend("panda", 500, Pose.Think, 1.3f, -440))),
            Unit([("panda", "Forty-two dollars! Pip, where is your purse?")],
                Night(1.8f, 200, Friend("panda", -300, Pose.Shrug, 1.5f, -480).FacingRight().Feels(Feeling.Surprised), Pic(Bill, 400, 30, 760).Floating(),
                    Scenic.Box(392, 60, 470, 250, 16, Color.White), Text("$42", 210, 392, 60, 470, 240, "#E5484D", weight: 800))),
            Unit([("pip", "At home. I'm so sorry!")], Night(1.7f, -200, Friend("pip", 0, Pose.Shrug, 1.9f, -480).Feels(Feeling.Worried))),
            Unit([("fox", "I'm not here!")], Night(1.5f, 100, Friend("fox", 0, Pose.Eyes, 1.2f, -560).Meant(), Cloth(-130), Friend("pip", 700, Pose.Point, 1.2f, -330))),
            Unit([("panda", "We can't pay. But we can help!"), (Waiter, "Good! The kitchen is full of plates.")],
                Kitchen(1.3f, 0, [Friend("panda", -640, Pose.Promise, 1.2f, -430).FacingRight(), Friend(Waiter, -60, Pose.Laugh, 1.2f, -440), .. Tower(400), .. Tower(740)])),
            Unit([("pip", "This is the last plate!"), ("fox", "No, it isn't.")], Kitchen(1.4f, 200, Friend("pip", -400, Pose.Wash, 1.45f, -430), Friend("fox", 1250, Pose.Carry, 1.2f, -430, "plates").Walks(530, .6f))),
            Unit([("panda", "One noodle, two noodles, clean, clean, clean!")],
                Kitchen(1.6f, -200, Noodle((-1000, -400), (-700, -330), (-430, -420), (-130, -340), (160, -410)), Friend("panda", -60, Pose.Sweep, 1.5f, -440).Feels(Feeling.Sings),
                    Pic("🎵", 330, 300, 190).Floating(), Pic("🎶", 560, 400, 190).Floating())),
            Unit([("jun", "More! More!")],
                Kitchen(1.4f, 0,
                    [Friend("panda", -430, Pose.Bow, 1.35f, -430).FacingRight(), Pic(Noodles, 60, -290, 360), Friend("jun", 600, Pose.Throw, 1.35f, -430),
                        .. Enumerable.Range(0, 6).Select(i => Pic("🪙", 560, 120, 150).Floating().Moves(10 + i * 22, -200 + i % 2 * 30, .2f + i * .25f, .5f))])),
            Unit([(Waiter, "Forty, forty-one, forty-two! Your bill is paid.")],
                Night(1.5f, 100, [Friend(Waiter, 480, Pose.Count, 1.4f, -500), Cloth(-280), .. Enumerable.Range(0, 12).Select(i => Pic("🪙", -700 + i % 4 * 200, -190 + i / 4 * 60, 220).Floating())])),
            Unit([(Waiter, "Would you like some dessert? It's free!")],
                Night(1.5f, -100,
                    [Friend("panda", -680, Pose.Hold, 1.25f, -430, "🥄").FacingRight().Feels(Feeling.Hungry), Friend("pip", 680, Pose.Hold, 1.35f, -430, "🥄").Feels(Feeling.Hungry),
                        Cloth(-310), .. shakes, wobbling])),
        ], quiz, AsOne(Asking(quiz,
            Needs("Panda reads it, and his ears go up.", "bill", "plates, dessert", 0, Place.Restaurant, Guest("panda", Pose.Stand), Guest("panda", Pose.Hold, holds: Bill).Feels(Feeling.Surprised), Pic("💸", -330, 330, 230).Comes(.3f)),
            Needs("Fox hides. What is empty now?", "chair", "purse, bill", 1, Place.Restaurant, Guest("fox", Pose.Kneel).Feels(Feeling.Shy), Friend("fox", 280, Pose.Kneel, 1, -430).Feels(Feeling.Shy), Pic("🪑", 280, -170, 500)),
            Needs("What does Pip have at home?", "purse", "coins, plates", 2, Place.Restaurant, Guest("pip", Pose.Think, 1.5f).Feels(Feeling.Worried),
                Guest("pip", Pose.Shrug, 1.5f), Pic("💭", 540, 250, 640).Floating(), Pic("🛏️", 550, 275, 330).Floating(), Pic("👛", 560, 330, 150).Floating()),
            Needs("They are dirty first, and then they shine.", "plates", "dessert, chair", 1, Place.Kitchen, Guest("pip", Pose.Think, 1.5f), Guest("pip", Pose.Cheer, 1.5f),
                Pic("plates", 280, -50, 440).Floating(), Pic("✨", 480, 30, 230).Comes(.2f), Pic("🫧", 90, 60, 190).Comes(.4f)),
            Needs("What do the customers throw for a good song?", "coins", "bill, chair", 0, Place.Kitchen, Guest("panda", Pose.Sing),
                [Guest("panda", Pose.Bow), .. Enumerable.Range(0, 6).Select(i => Pic("🪙", -130, 100, 160).Floating().Moves(-480 + i * 90, -400, i * .1f, .5f))]),
            Needs("It wobbles, and it's free!", "dessert", "coins, purse", 2, Place.Restaurant, Guest("fox"), Guest("fox", Pose.Hold, holds: "🥄").Feels(Feeling.Yummy),
                Pic("red jelly", 690, -30, 480).Floating().Wobbles(12, 0).Wobbles(12, .5f).Wobbles(12, 1),
                Friend("mouse", 690, Pose.Dance, .7f, 180).Meant().Wobbles(12, 0).Wobbles(12, .5f)))));
        // The quiz shows this lantern when it starts, and looks for it as child "8" of "question".
        // That node exists only once Told has built the scene, so it is added here. Under another
        // name it would stay away without an error.
        scene["question"].Add(Later("8", Pic("🏮", 880, 330, 150)));
        return scene;
    }

    // Both answers are good, and each has a picture of its own.
    public Node V7()
    {
        // The dishes below hang on this one height: Dish puts them 50 above it, at 30.
        const float plate = -20;
        // The table is low, so that one sees more of them.
        static Node Lower(params IEnumerable<IPiece?> pieces)
        {
            // All pieces go into one node first, so that the shift and the zoom act on the whole
            // picture and distances within it stay in proportion. The question and both replies
            // pass through here and so line up.
            var near = AsOne(pieces).At(0, -88);
            near.Zoom = 1.14f;
            return near;
        }
        static Node Dish(Sprite dish, float x, float size = 430) => Pic(dish, x, plate + 50, size).Floating();
        // Everyone stands at the same height, Feet. The falling bear needs another one and
        // therefore calls Friend directly.
        static Node Who(string who, float x, Pose pose, float size = 1.3f, Sprite? holds = null) => Friend(who, x, pose, size, Feet, holds);
        (Place Where, string Asks, string Line, Sprite Dish, string Yes, IPiece?[] Then, string No, IPiece?[] Else)[] offers =
        [
            (Place.Restaurant, "fox", "Would you like some soup?", Soup, "Here you are. Blow first, it's hot!", [Who("pip", -330, Pose.Shout, 1.5f).FacingRight(), Pic("💨", 0, 130, 230).Floating(), Dish(Soup, 330)],
                "All right. Then Fox has two bowls.", [Who("fox", 0, Pose.Cheer).Feels(Feeling.Yummy), Dish(Soup, -480), Dish(Soup, 480)]),
            (Place.Kitchen, "pip", "Would you like some fried rice?", FriedRice, "Good! Pip looks for the peas.", [Who("pip", -330, Pose.Hold, 1.5f, "🔍").FacingRight(), Dish(FriedRice, 330, 560)],
                "No problem. The peas can sleep.", [Pic("🛏️", 0, 90, 760).Floating(), Pic("🫛", -20, 190, 330).Floating(), Pic("💤", 330, 360, 210).Floating()]),
            (Place.Street, "panda", "Would you like some noodles, too?", Noodles, "Hold tight! Here comes a long one.",
                [Who("jun", -480, Pose.Pull, 1.35f).AtIt().FacingRight(), Noodle((1000, 300), (760, 100), (560, 360), (340, 100), (130, 300), (-60, 60), (-330, 20))],
                "Panda says, \"Thank you! More for me!\"", [Who("panda", 0, Pose.Eat, holds: Noodles).Feels(Feeling.Yummy), Dish(Noodles, -480), Dish(Noodles, 480)]),
            (Place.River, Kitten, "Would you like some fish?", Fish, "Good for you! Cat sits down beside you.", [Who(Kitten, -300, Pose.Beg).FacingRight().Feels(Feeling.Hungry), Dish(Fish, 330, 500)],
                "Then it can swim home.", [Pic(Fish, -430, 100, 480).Floating().Moves(430, 160, .2f, 2.5f), Pic("💦", -640, 30, 230).Comes(.2f)]),
            (Place.Garden, "grandma", "Would you like a little more tea?", Drinks.Tea, "Here you are. Careful, it's full!", [Dish(Drinks.Tea, 0, 620), Pic("💦", 400, 130, 230).Comes(.2f)],
                "Then the flower can have it.", [Who("grandma", 330, Pose.Water, 1.2f), Pic("🌷", -330, 110, 360).Floating().Grows(1.4f, .5f, 1)]),
            (Place.Party, "bear", "Would you like some dessert?", Dessert, "Hooray! Two spoons or one?", [Dish(Dessert, 0, 600), Pic("🥄", -430, 100, 400).Floating(), Pic("🥄", 430, 100, 400).Floating()],
                "No? Really? Bear falls off his chair!", [Pic("🪑", -430, 30, 430).Floating(), Friend("bear", 200, Pose.Fall, .95f, -130)]),
        ];
        // The replies, their clips and the units all come from the same list in the same order,
        // because the part picks them with one index, sectionNo. For offer 2 that gives the
        // noodles and both replies to them. Lacks complains if there are fewer replies than units.
        var part = new C6_L10_V7
        {
            yesString = [.. offers.Select(o => o.Yes)],
            yesClip = Spoken(offers.Select(o => o.Yes)),
            noString = [.. offers.Select(o => o.No)],
            noClip = Spoken(offers.Select(o => o.No)),
            contentUnits = [.. offers.Select((o, i) =>
            {
                // Kept in a variable because both replies name this same node in their Instead.
                // Pip is drawn at 1.5 where the others who ask have 1.3.
                var offered = AsOne(Who(o.Asks, -430, Pose.Explain, o.Asks is "pip" ? 1.5f : 1.3f).FacingRight(), Dish(o.Dish, 330, 520));
                // The part waits for the first clip before it lets a button work, and looks for
                // "yes" and "no" as direct children of the first showTrans. Both must stay
                // directly in this group, beside the question and not inside it.
                return new ContentUnit
                {
                    sentenceList = [o.Line], clipList = [Spoken(o.Line, o.Asks == Kitten ? null : o.Asks)],
                    showTrans = [Later(Group(o.Line, 0, 0, World.Width, World.Height, Landscape(new(o.Where), 1.4f, i % 3 * 200 - 200, 60), Lower(offered),
                        Later("yes", Lower([new Instead { of = offered }, .. o.Then])),
                        Later("no", Lower([new Instead { of = offered }, .. o.Else]))))],
                };
            })],
        };
        // The buttons are made after the part, since they need its methods to call. The child
        // "clicked" is a mark of the button's own size, which the part shows for one second after
        // a press.
        part.yesButton = TextButton("yes", "Yes, please.", -330, -348, 560, 112, Color.Green, part.OnYesBtnClicked).With(Later("clicked", RightMark(560, 112)));
        // It mirrors the other button, at 330 instead of -330. Its name doesn't clash with the
        // reply "no", because the part seeks replies only below the unit's picture.
        part.noButton = TextButton("no", "No, thank you.", 330, -348, 560, 112, Color.Orange, part.OnNoBtnClicked).With(Later("clicked", RightMark(560, 112)));
        // The nodes shown here are the same objects that the units hold, so what the part shows or
        // hides there changes in this scene. The cloth and the buttons belong to the scene itself
        // and stay through all offers.
        return On(Place.Party, Scene(part, [.. part.contentUnits.Select(u => u.showTrans[0]), Cloth(-270), part.yesButton, part.noButton]));
    }

    /// <summary>
    /// Two families are served one after the other. At each table three lines are only listened to
    /// and five dishes are dragged, and each right drop adds points that let the plates and the
    /// noodle grow.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] dishes =
        [
            ("soup", Soup), ("noodles", Noodles), ("fried rice", FriedRice), ("dumplings", Dumplings), ("fish", Fish), ("dessert", Dessert), ("tea", Drinks.Tea), ("bill", Bill),
        ];
        // First throws when a name isn't in the list above, so a misspelt dish fails while the
        // scene is built and not in the middle of a game.
        Sprite PictureOf(string name) => dishes.First(d => d.Name == name).Picture;
        // Plates stand at the first height, guests at the second. Small guests are lifted further
        // down, in Family.
        const float top = -60, feet = -300;
        // Three bears have more room than four rabbits.
        static float SeatAt(int seat, int guests) => guests == 3 ? seat * 570 - 600 : seat * 440 - 660;
        // Who gets it, counted from the left.
        (string Line, string Dish, int Seat)[] first =
        [
            ("What does Little Bear want?", "soup", 0), ("His mum's plate is still empty.", "fish", 1), ("Now his dad. First the food!", "noodles", 2),
            ("And what does he drink?", "tea", 2), ("One for all of them, with three spoons!", "dessert", 1),
        ];
        (string Line, string Dish, int Seat)[] second =
        [
            ("Rabbit looks for peas. Bring her food!", "fried rice", 0), ("Her little sister likes one bamboo box.", "dumplings", 1),
            ("Grandma Rabbit can't eat so late. She only drinks.", "tea", 2), ("The baby has no teeth, only a spoon.", "soup", 3),
            ("They want to go home. What do they need first?", "bill", 1),
        ];
        // Filled step by step and not in one initializer, because later steps read earlier ones
        // back: the slots take their names from slotItems, and the homes are made from
        // dragItemList.
        var part = new C6_L10_V8_CardDrag { dragMode = ITemDragDropMode.ReturnDragDropTrans };
        // Questions 0 to 2 and 8 to 10 have no answer and are only heard; 3 to 7 and 11 to 15 name
        // a card and a slot, as in "soup,table". The part holds the same split as Listens = 3 and
        // SecondTable = 8, so another line or dish at the first table moves the second one.
        part.problems =
        [
            Ask("Good evening! Bear's family is here."), Ask("Little Bear wants soup, and his mum wants fish."),
            Ask("His dad wants noodles and tea. They all want one dessert."), .. first.Select(q => Ask(q.Line, $"{q.Dish},table")),
            Ask("Now Rabbit's family sits down."), Ask("Rabbit says, \"Fried rice for me, dumplings for my sister.\""),
            Ask("\"Tea for Grandma, and soup for the baby. Then the bill, please.\""), .. second.Select(q => Ask(q.Line, $"{q.Dish},next table")),
        ];
        // The names are the first halves of the answers above, and this list must keep the order
        // of the cards on the next line.
        part.dragItems = [.. dishes.Select(d => new Card { _identifier = d.Name, _sprite = d.Picture })];
        // There is one card for each dish, though soup and tea are served at both tables. That
        // works because the part hides a card after a right drop and shows all of them again with
        // the next question.
        part.dragItemList = [.. dishes.Select(d => DragCard(d.Name, 270, 240, d.Picture))];
        // A second dish stands beside the first one.
        static float PlaceOf((string Line, string Dish, int Seat)[] all, int i) => SeatAt(all[i].Seat, all.Max(q => q.Seat) + 1) + all[..i].Count(before => before.Seat == all[i].Seat) * 200;
        // The dish as it lands, with a spring. Plates draws it at the same PlaceOf without one, so
        // it stays where it landed. For the bear dad, seat 2 of 3 is at 540: his noodles stand
        // there, and his tea, the second dish for that seat, at 740.
        Node Served((string Line, string Dish, int Seat)[] all, int i) => Pic(PictureOf(all[i].Dish), PlaceOf(all, i), top, 230, new Springy()).Floating();
        // All that was served stays there.
        Node Plates((string Line, string Dish, int Seat)[] all, int before) => AsOne(
            AsOne(Enumerable.Range(0, all.Max(q => q.Seat) + 1).Select(seat => Oval(SeatAt(seat, all.Max(q => q.Seat) + 1), top - 78, 270, 64, Color.White, "#D5DFEC"))),
            AsOne([new GrowsWithScore(), .. Enumerable.Range(0, before).Select(_ => AsOne()), .. all.Select((q, i) => Later(AsOne(Pic(PictureOf(q.Dish), PlaceOf(all, i), top, 230).Floating())))]));
        // The first table knows its dishes by the question.
        Node[] marks =
        [
            Later("right", AsOne([new TurnsWithQuestions(), .. Enumerable.Range(0, 3).Select(_ => AsOne()), .. first.Select((_, i) => Served(first, i))])),
            Later("right", AsOne(second.Select((_, i) => Later(Served(second, i))))),
        ];
        // These names are the second halves of the answers and also name the nodes below.
        part.slotItems = [new() { _identifier = "table" }, new() { _identifier = "next table" }];
        // A clear area of 1860 by 620 takes the drop, so a card may land anywhere on the table. It
        // sits at height 100, and its child "served" goes down by 100 again.
        part.slotItemList = [.. marks.Select((mark, i) => Group(part.slotItems[i]._identifier, 0, 100, 1860, 620, new Shape { Color = Color.Clear }, Group("served", 0, -100, 0, 0)))];
        // The mark must be a child of the slot, where the part looks for "right". The -100 cancels
        // the slot's height, so dishes keep the scene's coordinates. At the second table the part
        // then takes one dish by number: question 13 gives 13 - 8 - 3 = 2, Grandma's tea.
        foreach (var (table, mark) in part.slotItemList.Zip(marks)) table.Add(mark.At(0, -100));

        // What they say they want is seen beside their heads.
        Node Wish(int seat, string dish, int guests = 4)
        {
            // The score is in the corner.
            var (x, up, cloud) = (SeatAt(seat, guests) + (seat < 2 ? 220 : -230), seat == 3 ? 265 : 325, Pic("💭", 0, 0, 390).Floating());
            // Seats 0 and 1 have the cloud to their right, the others a mirrored one to their
            // left, which keeps it within the picture: seat 3 of 4 is at 660, its cloud at 430.
            // Only the cloud is mirrored, never the dish.
            return AsOne(Group("", x, up, 0, 0, seat < 2 ? cloud : cloud.Mirrored()), Pic(PictureOf(dish), x, up + 25, 200).Floating());
        }
        // Guests are given from left to right, and their number decides the seats, so it must
        // match the highest seat in the questions plus one. Whoever is less than 480 high is
        // raised from -300 to -190, to be seen above the cloth.
        Node Family(string name, Mood hour, Node table, Node plates, Node wishes, params Node[] who) => Group(name, 0, 0, World.Width, World.Height,
            [Landscape(new(Place.Restaurant, hour), 1.4f, 0, 60), wishes, .. who.Select((w, i) => w.At(SeatAt(i, who.Length), w.Height < 480 ? -190 : feet)), Cloth(top - 90), table, plates]);
        // Ten pieces for the ten dishes of both tables, one more for each right drop. They start
        // at -960, -768 and so on up to 768, and each ends at x + 192 and -172, exactly where the
        // next begins, so the noodle has no gaps.
        var noodle = Group("noodle", 0, 0, 0, 0,
        [
            new GrowsWithScore(),
            .. Enumerable.Range(0, 10).Select(i => -960 + i * 192).Select(x => Later(Noodle((x, -172), (x + 64, -160), (x + 96, -172), (x + 128, -184), (x + 192, -172)))),
        ]);
        // Eight cards share three places, -400, 0 and 400, so cards 0, 3 and 6 have the same home.
        // FewAtOnce below is given the same number 3; the two belong together.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, i % 3 * 400 - 400, -266))];
        // The part switches between "content" and "content1" by question number. WithEachQuestion
        // has one entry for each question from 0 on, so the second table needs nine empty ones
        // before the wishes of 9 and 10, and an empty one follows before the dragging starts. The
        // score runs on as well: the second table's plates skip the five dishes of the first.
        return WithCounter(On(Place.Restaurant, Scene(part,
            Family("content", Mood.Day, part.slotItemList[0],
                Plates(first, 0), WithEachQuestion(AsOne(), AsOne(Wish(0, "soup", 3), Wish(1, "fish", 3)), AsOne(Wish(2, "noodles", 3), Wish(0, "dessert", 3)), AsOne()),
                Friend("🐻", 0, Pose.Stand, .86f).Dressed("#FF8A3D").Feels(Feeling.Hungry), Friend("🐻", 0, Pose.Stand, 1.18f).Dressed("#FF8FB8", "#8C7FD6"), Friend("🐻", 0, Pose.Stand, 1.25f).Dressed("#3DAE8B")),
            Later(Family("content1", Mood.Evening, part.slotItemList[1],
                Plates(second, first.Length), WithEachQuestion([.. Enumerable.Range(0, 9).Select(_ => AsOne()), AsOne(Wish(0, "fried rice"), Wish(1, "dumplings")), AsOne(Wish(2, "tea"), Wish(3, "soup")), AsOne()]),
                Friend("rabbit", 0, Pose.Stand, .98f), Friend("🐰", 0, Pose.Stand, .82f).Dressed("#FFC93C"), Friend("🐰", 0, Pose.Stand, .98f).Dressed("#9B7BE0").PutsOn("round glasses"), Friend("🐰", 0, Pose.Stand, .6f).Dressed("#8FD3FF"))),
            noodle,
            AsOne(homes), FewAtOnce.Of(part.dragItemList, homes, 3))), part,
            View(Place.Restaurant, Mood.Night, 1.4f, 0, 60, Friend("panda", -600, Pose.Eat, 1.3f, -430, "🥢").FacingRight(), Friend("bear", 600, Pose.Eat, 1.3f, -430, "🥢"),
                Noodle((-500, 40), (-330, 330), (-100, 100), (0, -60), (100, 100), (330, 330), (500, 40)), Pic("❤️", 0, 330, 230).Comes(.5f)))
            .Ends("panda", "Bear! Is that you again?");
    }
}
