/*
 * Builds five parts of a test as larger scenes: a picture to paint, things to put away, yes-or-no
 * questions, finding who wrote a letter, and touching things by size. Tables of rows, together
 * with the shared shapes and paints, supply the lines, nodes and answers, which are matched by
 * index or name. Painting and Sizes create their test part first, because their nodes call back
 * into it with an index. Looks and LookUp only serve Voices and Sizes. In CleanUp the wheelbarrow,
 * the bag and the basket are drawn in the scene and again, with the same place and size, as the
 * last node of their delivery, so what is brought ends up behind them; change both together.
 */
namespace Kestova.Camps;

// Grandma is there, the friends come, and it gets dark.
public sealed partial class C4_L25
{
    // On one large sheet the shapes become a kite, a roof, a balloon and a house, and the sheep comes too near to the paint.
    static Node Painting()
    {
        // Answers and taps are both given as indexes into this list, so the order may change, but
        // each colour in shapes has to be in it. Blue, for example, is answer 4.
        string[] pots = ["red", "orange", "yellow", "green", "blue", "purple"];
        (string Line, float X, float Y, float Size, Node Does)[] parts =
        [
            ("The kite is a blue diamond. Paint it!", -330, 250, 380, Stroke("M 0 0 Q 60 90 -20 170 Q -70 230 10 290", 9, "#7A5AC0").At(0, -130)),
            ("The roof is a green triangle. Paint it!", 650, 220, 400, Pic("🐦", 0, 205, 140)),
            ("The balloon is a red oval. Paint it!", 150, 270, 400, AsOne(Stroke("M 0 0 V 120", 8, "#7A5AC0").At(0, -100), Friend(Sheep, 0, Pose.Cheer, .5f, -380).Floating().Meant())),
            ("The house is a purple square. Paint it!", 650, -50, 310, AsOne(Box(0, -60, 110, 180, 50, "#FFE58A"), Friend(Sheep, 0, Pose.Wave, .33f, -130).Floating().Meant())),
        ];
        // The part has to exist before the items and pots, since their taps call its methods;
        // those two are filled in below.
        var part = new TestColorPalette
        {
            colorAnswers = [.. shapes.Select(k => Array.IndexOf(pots, k.Colour))],
            brushTrans = Brush(pots),
            wrongSignTrans = WrongSign(200),
            correctDelay = 1.8f,
        };
        // Zip pairs shapes and parts by position: diamond with kite, triangle with roof, oval with
        // balloon, square with house. A change of order in one needs the same in the other, and a
        // shape without a partner would be dropped silently. What a part does is placed from the
        // middle of its own group, not of the stage. The pale picture takes no touch, so a tap
        // goes to the group around it. Roof and house share X = 650 and lie close together, so
        // they should be moved as a pair.
        part.itemsTrans = [.. shapes.Zip(parts, (k, at) => Group(k.Shape, at.X, at.Y, at.Size, at.Size,
            new Shape { Color = Color.Clear },
            Group("pale", 0, 0, at.Size, at.Size, new Picture($"{k.Colour} {k.Shape}") { IsBlank = true, Touchable = false }),
            Later("right", AsOne(Pic($"{k.Colour} {k.Shape}", 0, 0, at.Size), at.Does)),
            WrongSign(at.Size * .6f))).Select((thing, i) => thing.Calls(part.ClickItem, i))];
        part.colorPaletteTrans = Group("palette", 0, 0, World.Width, World.Height, Pots(pots).Select((pot, i) => pot.Calls(part.ClickColor, i)));
        // The sheep beside the sheet changes with each question and wears the colour of the one
        // before: plain at first, then blue, green and red. The test for i == 0 also keeps
        // shapes[i - 1] from reaching below the list. The sheet and its scenery stand before the
        // items, and the brush comes last, so that it lies over all the others.
        return Asked(part, [.. parts.Select(p => p.Line)],
            [
                View(Place.Park, 1.2f, 0, 40),
                Plank(-440, -150, 40, 800).Turned(8), Plank(800, -150, 40, 800).Turned(-8),
                Panel("paper", 190, 130, 1440, 640, "#DDF1FF"),
                Oval(420, 330, 120, 120, "#FFE38A"), Oval(-90, 60, 260, 70, Color.White), Oval(-60, 90, 130, 80, Color.White), Oval(400, 120, 220, 60, Color.White),
                Cut("M 0 0 Q 380 -90 760 -20 T 1400 0 V 130 H 0 Z", 8, "#CDEBB0").At(-510, -60),
                WithEachQuestion(shapes.Select((_, i) => Friend(i == 0 ? Sheep : Dyed(Sheep, paints[shapes[i - 1].Colour]), -750, i == 0 ? Pose.Sit : Pose.Laugh, 1.25f, -430))),
                .. part.itemsTrans, part.colorPaletteTrans, part.wrongSignTrans, part.brushTrans,
            ])
            .Opens(("pip happy", "Let's paint a picture for Grandma. First take a colour!", View(Place.Park, 1.3f, 0, 60,
                Friend("pip", -330, Pose.Paint, 1.5f, -430),
                Friend(Sheep, 460, Pose.Laugh, 1.5f, -400))));
    }

    // All is put away around the house on washing day, and the sheep likes the leaves.
    static Node CleanUp() => new TestDropPart().Brings(Place.Meadow,
            [
                Landscape(Place.Meadow, 1.3f, 0, 170),
                Pic("scenery/white fence", 330, 0, 1300),
                Pic("scenery/open cottage", -560, 160, 760),
                Pic("wheelbarrow", 0, 55, 420),
                Pic("🧺", 400, 50, 330),
                Pic("🎒", 760, 50, 300),
            ],
            285, SideBySide(4, 330).Select(x => new Vector2(x + 60, -215)),
            [
                new("Put the broom in the house.", "broom", "🧹", (-560, 100, 560, 560), Friend("mouse", -520, Pose.Sweep, 1.1f, -190)),
                new("Put the books in the schoolbag.", "books", "📚", (760, 60, 330, 440), Pic("📚", 760, 130, 230).Bobs(0, 40, .1f), Pic("🎒", 760, 50, 300)),
                new("Put the leaves in the wheelbarrow.", "leaves", "🍂", (0, 60, 420, 440), Friend(Sheep, 20, Pose.Laugh, .8f, 60).Floating(),
                    AsOne(new[] { -110f, -30, 60, 140 }.Select((x, i) => Pic("🍂", x, 140 + i % 2 * 40, 170))), Pic("wheelbarrow", 0, 55, 420)),
                new("Put the socks in the basket.", "socks", "🧦", (400, 60, 340, 440), Pic("🧦", 400, 165, 210).Bobs(0, 40, .1f), Pic("🧺", 400, 50, 330)),
            ])
        .Opens(("pip surprised", "Grandma is coming! Let's clean up.", Page(Place.Garden,
            Friend("pip", -360, Pose.Head, 1.4f, -430),
            Friend(Sheep, 260, Pose.Jump, 1.2f, -400),
            Pic("🍂", 680, -260, 330))));

    /// <summary>
    /// Each row holds a statement, whether it is true, the reply and the page with what follows the
    /// answer. The fox in the bath stands in a masked group whose middle is at 120 and whose height
    /// is 740, so it ends at 120 - 370 = -250. His feet are at 120 - 570 = -450 and are cut off
    /// there. Moving the bath means moving this group as well.
    /// </summary>
    static Node Busy()
    {
        // These two stand outside the table because Instead needs the very node that is on the
        // page: a second bear with the same values would not be the one to replace.
        var (bear, mei) = (Friend("bear", -260, Pose.Laugh, 1.4f, -430), Friend("mei", -300, Pose.Sing, 1.4f, -430));
        // In the living room the sheep comes at .7, while the letter is still on its way; it moves
        // from .1 to .8.
        return TestYesNo(
                ("He is cooking.", true, "Look! He is cooking.", Page(Place.Kitchen,
                    Friend("dad", -260, Pose.Cook, 1.15f, -430),
                    LeadsTo(Friend(Sheep, 440, Pose.Cheer, .85f, -430).Feels(Feeling.Hungry).Comes(.1f)))),
                ("She is sleeping.", false, "No, she is typing.", Page(Place.LivingRoom,
                    Friend("mouse", -480, Pose.Type, 1.8f, -430),
                    LeadsTo(Pic("✉️", -230, 60, 300).Moves(230, -60, .1f, .7f), Friend(Sheep, 270, Pose.Jump, .85f, -430).Comes(.7f)))),
                ("He is having a bath.", true, "Look! He is in the bath.", Page(Place.Bathroom,
                    Bath(-230, -190, 1150,
                        // His feet don't look out below the bath.
                        Group("water", -260, 120, 900, 740, new Mask(), Friend("fox", 0, Pose.Wave, 1.2f, -570).Wears(Clothes.Bathing))),
                    LeadsTo(Pic("🫧", -620, 200, 300).Comes(.1f), Pic("🦆", 150, 10, 230).Comes(.3f)))),
                ("He is crying.", false, "No, he is laughing.", Page(Place.Park,
                    bear,
                    LeadsTo(new Instead { of = bear }, Friend("bear", -260, Pose.Fall, 1.3f, -430).Feels(Feeling.Laughs)))),
                ("She is singing.", true, "Listen! She is singing.", Page(Place.Theatre,
                    mei,
                    LeadsTo(Friend(Sheep, 230, Pose.Laugh, 1.2f, -400).Comes(.1f), Pic("🎶", 60, 260, 260).Comes(.3f)))))
            .Opens(("grandma happy", "Hello, Pip! Tell me about your friends. Yes or no?", Page(Place.Garden,
                Friend("grandma", -360, Pose.Wave, 1.15f, -430),
                Friend("pip", 160, Pose.Cheer, 1.3f, -430),
                Friend(Sheep, 650, Pose.Sit, 1.1f, -400))));
    }

    // All over Grandma's house somebody has a trouble. Whoever is found gets what helps, and the sheep wants some, too.
    static Node Voices()
    {
        // Shared by the waiting and the helped friend, so that nobody changes size when found.
        const float size = 1.3f;
        (string Name, string Who, string Line, Feeling Feels, Pose Pose, Sprite? Holds, Pose Then, Sprite? Gets, Backdrop Where)[] friends =
        [
            ("headache", "owl", "I have a headache. Please be quiet!", Feeling.Sad, Pose.Head, null, Pose.Hush, null, new(Place.LivingRoom, Mood.Evening)),
            ("excited", "pip", "Hooray! I'm so excited!", Feeling.Happy, Pose.Cheer, null, Pose.Jump, null, new(Place.Party)),
            ("thirsty", "fox", "I'm thirsty. Do you have some water?", Feeling.Hungry, Pose.Hold, "glass upside down", Pose.Drink, "glass of water", new(Place.Kitchen, Mood.Evening)),
            ("cold", "panda", "Achoo! I have a cold.", Feeling.Sad, Pose.Hold, "tissue", Pose.Drink, "🍵", new(Place.Bedroom, Mood.Night)),
            ("bored", "bear", "There is nothing to do. I'm bored.", Feeling.Bored, Pose.SitOnTheGround, null, Pose.Juggle, null, new(Place.Garden, Mood.Evening)),
        ];
        // Question i shows friend i and the ones two and three places further on, counted round:
        // question 3 shows 3, 0 and 1. The three are always different, each friend is right once
        // and wrong twice, and the friend of the next question is never there already. The 5 is
        // the number of rows in friends and has to change with it. The view moves by 60 from page
        // to page, from 120 to -120.
        return new TestOneTapPart().LooksOn([.. friends.Select((f, i) => (f.Line, f.Name, View(f.Where, 1.3f, 120 - i * 60, 60,
                Among(i, i, (i + 2) % 5, (i + 3) % 5).Zip(SideBySide(3, 590), (number, x) =>
                {
                    // The number is an index into friends, not the place on the stage; that is x,
                    // which comes from the zip.
                    var one = friends[number];
                    // Built anew on each call, because a wrong choice needs it twice, before and
                    // after the tap. Only this waiting state goes through Looks, so the red nose
                    // and the ice are gone once the friend has been helped.
                    Node Waits() => Looks(one.Name, Friend(one.Who, x, one.Pose, size, NearFeet, one.Holds).Feels(one.Feels).Meant());
                    // A wrong friend looks the same after the tap. The right one takes the new
                    // pose and gets the thing, if there is one. The sheep comes 300 to the side
                    // that leads to the middle: from x = 590 it stands at 290, so it doesn't leave
                    // the stage.
                    return Spot(one.Name, x, -60, 480, 700, Waits(), number != i ? [Waits()] :
                        [Friend(one.Who, x, one.Then, size, NearFeet, one.Gets).Meant(), Friend(Sheep, x + (x > 0 ? -300 : 300), Pose.Laugh, .7f, NearFeet).Comes(.3f)]);
                }))))])
            // She reads what they have written to her: their voices would tell who it is.
            .AskedBy("grandma")
            .Opens(("grandma happy", "I have letters from all your friends. Listen! Who is it?", View(Place.LivingRoom, Mood.Evening, 1.4f, -200, 60,
                Friend("grandma", -330, Pose.Hold, 1.4f, -430, "✉️"),
                Friend(Sheep, 400, Pose.Stand, 1.5f, -400))));
    }

    // A nose is red, and something cold lies on a head.
    static Node Looks(string name, Node who) => name switch
    {
        "cold" => who.OnFace(Pic("🔴", 0, 0, 0), .17f, .17f),
        "headache" => who.OnFace(Pic("🧊", 0, 0, 0), -.48f, .62f),
        _ => who,
    };

    /// <summary>
    /// Made anew for each question about stars, where the ground is empty; the pages with mice need
    /// that room and do without it.
    /// </summary>
    static Node[] LookUp() => [Friend("grandma", -545, Pose.PointUp, .55f, -430), Friend(Sheep, 700, Pose.Sit, .75f, -430).Looks(0, 8)];

    // Stars wake up, tiny mice run away, and the big ones have cheese.
    static Node Sizes()
    {
        (string Line, bool Stars, bool Tiny, bool[] AreTiny)[] asked =
        [
            ("Touch the tiny stars.", true, true, [true, false, true, false, true]),
            ("Now touch the big stars.", true, false, [false, true, false, true, false]),
            ("Touch the tiny mice.", false, true, [true, false, true, true]),
            ("And now the big mice!", false, false, [false, true, false]),
        ];
        // The counts are worked out from the rows, 3, 3, 3 and 2, so a change in AreTiny needs no
        // second edit. A picture counts when its size is the one asked for, which is why big ones
        // are found with Tiny set to false.
        var part = new TestCountPart { m_Counts = [.. asked.Select(a => a.AreTiny.Count(tiny => tiny == a.Tiny))], correctDelay = 1.8f };
        // The arrays matter: the pages are read twice, once for the list of cards and once for the
        // stage, and both must get the same nodes. Left as a lazy query, the second reading would
        // build new ones without their calls.
        Node[][] pages = [.. asked.Select((a, question) => a.AreTiny.Select((tiny, i) =>
        {
            // The row is centred for any length: five stars stand at -730 to 730, four mice at
            // -637.5 to 637.5. The 2f keeps the half that whole numbers would lose with four. Only
            // what is asked for gets the question's number as its name; the rest is "other".
            var (x, name) = ((i - (a.AreTiny.Length - 1) / 2f) * (a.Stars ? 365 : 1700 / a.AreTiny.Length), tiny == a.Tiny ? $"{question}" : "other");
            // Height and size are for the stars only; a mouse has its own scale and stands on the
            // ground.
            var (y, size) = (i % 2 == 0 ? 130 : 190, tiny ? 170 : 400);
            // 340 wide against a distance of 365, so neighbouring stars don't share a touch area,
            // not even the big ones whose pictures reach into each other.
            if (a.Stars) return Spot(name, x, y, 340, 420, Pic("sleeping star", x, y, size), Pic("star that is awake", x, y, size).Bobs(0, 40, .1f));
            Node Mouse(Pose pose, Sprite? holds = null) => Friend("🐁", x, pose, tiny ? .95f : 2.7f, -370, holds);
            // The area is the same for both sizes, so tiny mice are as easy to hit as big ones.
            // With four mice 425 apart and 400 wide, a fifth would make the areas overlap.
            return Spot(name, x, -130, 400, 500, Mouse(Pose.Stand), tiny ? Mouse(Pose.Jump).Bobs(0, 60, .1f) : Mouse(Pose.Eat, "🧀"));
        }).ToArray())];
        // One list for all questions: cards 0 to 4 belong to the first, 5 to 9 to the second, 10
        // to 13 to the third and 14 to 16 to the last.
        part.CardList = [.. pages.SelectMany(page => page)];
        // The index counts through all pages and is not started again for each, so it fits the
        // place in CardList.
        foreach (var (i, card) in part.CardList.Index()) card.Calls(part.OnCardClick, i);
        // The night meadow stays for all four questions, and Own gets one group for each, in the
        // order of asked. The moon and its light come only with the mice; for the stars there is
        // null in their place and the two who look up are added.
        return Asked(part, [.. asked.Select(a => a.Line)],
            [Landscape(new(Place.Meadow, Mood.Night), 1.2f, 0, 20),
                Own(part, pages.Select((page, question) => AsOne([asked[question].Stars ? null : AsOne(Pic("🌕", 0, 290, 300), Pic("soft light", 0, -130, 2300).Lit("#B9CCFF")),
                    .. page, .. asked[question].Stars ? LookUp() : []])))])
            .Opens(("pip tired", "It's dark. Some things are big, and some are tiny. Find them all!", Page(Place.Meadow, Mood.Night,
                Friend("pip", -430, Pose.PointUp, 1.3f, -430).Feels(Feeling.Tired),
                Friend("grandma", 30, Pose.Stand, 1.15f, -430),
                Friend(Sheep, 560, Pose.Sleep, 1.2f, -400))));
    }
}
