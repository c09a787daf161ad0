using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever looks through Grandma's dark glasses takes everything for something else.
public sealed partial class C6_L04
{
    static Node InGlasses(string who, float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null) => Friend(who, x, pose, size, y, holds).PutsOn("🕶️");

    // Near ones lie on whatever there is in that place, and the same fruits are far away, too.
    static Node NearAndFar(Backdrop place, Node beneath, Sprite fruit, string right, Node one, Vector2 top, Node many, Vector2 tops, params Node[] then)
    {
        // What is meant comes flying to Mouse, one after the other.
        Node Fruit(float x, float y, float size, bool comes = false, int number = 0)
        {
            var one = Pic(fruit, x, y, size).Floating();
            return comes ? one.Moves(-560 + number * 70, -60 + number % 2 * 90, .1f + number * .2f, .6f).Grows(180 / size, .1f + number * .2f, .6f) : one;
        }
        Node One(bool comes) => Fruit(-330, -190, 320, comes);
        Node Three(bool comes) => AsOne(Fruit(250, -220, 240, comes), Fruit(470, -220, 240, comes, 1), Fruit(360, -90, 240, comes, 2));
        Node Far(bool comes) => AsOne(one.Copy(), Fruit(top.X, top.Y, 150, comes));
        Node FarMany(bool comes) => AsOne([many.Copy(), .. InRows(5, 3, 110, 96, tops.X, tops.Y).Select((at, i) => Fruit(at.X, at.Y, 124, comes, i))]);
        Node Found(string word, float x, float y, float width, float height, Func<bool, Node> look) =>
            Spot($"{word} {fruit.Name}", x, y, width, height, look(false), word == right ? [look(true), .. then] : [look(false)]);
        return View(place, 1.4f, 0, 215,
            Found("that", -330, 250, 520, 330, Far),
            Found("those", 400, 250, 560, 330, FarMany),
            beneath,
            Found("this", -330, -190, 420, 340, One),
            Found("these", 360, -160, 560, 360, Three),
            Friend("mouse", -750, Pose.Listen, 1.4f, -430));
    }

    static Node Cloth(Color colour) => AsOne([Box(60, -430, 1560, 260, 30, colour, colour.Darker(.1f)), .. SideBySide(6, 260).Select(x => Box(60 + x, -430, 90, 260, 0, "#FFFFFFB0"))]);

    static Node Log() => AsOne(Box(60, -430, 1560, 240, 110, "#B9794A", "#8F5730"), Oval(790, -430, 130, 236, "#F0CFA0", "#D9A96E"), Oval(790, -430, 64, 120, "#D9A96E"));

    static Node Wall() => AsOne(SideBySide(7, 222).Select(x => Box(60 + x, -430, 214, 260, 24, "#D8DEE8", "#A9B4C6")));

    static Node Bales() => AsOne(SideBySide(3, 520).Select(x => Box(60 + x, -430, 510, 260, 44, "#F7DA7E", "#D9AC45")));

    static Node Snowdrift() => Oval(60, -500, 1750, 420, Color.White, "#CFE1F4");

    static Node Pier() => AsOne(SideBySide(8, 196).Select(x => Box(60 + x, -430, 188, 260, 10, "#C79A6B", "#A57848")));

    public Node V4()
    {
        static Node Hillock(float x) => FarHill(x, 190, 640);
        static Node Tree(float x) => Near("oak", x, 210, 480);
        static Node Roof(float x) => Near("cottage", x, 170, 560);
        static Node Boat(float x) => AsOne(Near("rowing boat", x, 75, 460), Near("swell", x, 0, 520));
        (string Line, string Answer, string Reply, Node Page)[] heard =
        [
            ("This is a lemon.", "this 🍋", "Yes, and it's as yellow as Pip.",
                NearAndFar(new(Place.Hills), Cloth("#FF8FA3"), "🍋", "this", Hillock(-330), new(-330, 250), Hillock(400), new(400, 250), Friend("pip", -60, Pose.Cheer, .9f, -270))),
            ("Those are mangoes.", "those 🥭", "Yes! We need a ladder.",
                NearAndFar(new(Place.Garden), Table(60, -590, 1500, 260), "🥭", "those", Tree(-330), new(-330, 250), Tree(400), new(400, 270), Pic("🪜", 690, 170, 480).Floating().Comes(.2f))),
            ("That's a mango.", "that 🥭", "Right. It's alone on its tree.",
                NearAndFar(new(Place.Meadow, Mood.Evening), Log(), "🥭", "that", Tree(-330), new(-330, 250), Roof(400), new(400, 390), Pic("🐦", -210, 380, 170).Floating().Comes(.3f))),
            ("These are lemons.", "these 🍋", "Yes. Let's make lemonade!",
                NearAndFar(new(Place.Beach), Cloth("#5FB4F5"), "🍋", "these", Boat(-330), new(-330, 155), Boat(400), new(400, 165), Pic("lemonade", 40, -80, 330).Comes(.4f))),
            ("Can you see those lemons?", "those 🍋", "Good ears! They are on the roof.",
                NearAndFar(new(Place.Street), Wall(), "🍋", "those", Tree(-330), new(-330, 250), Roof(400), new(400, 390), Friend("🐈", 660, Pose.Sit, .5f, 230))),
            ("I like this mango.", "this 🥭", "Right! It's soft and sweet.",
                NearAndFar(new(Place.Farm), Bales(), "🥭", "this", Roof(-330), new(-330, 400), Tree(400), new(400, 270), Pic("❤️", -100, 40, 190).Floating().Comes(.4f))),
            ("Please wash these mangoes.", "these 🥭", "Yes. Splash, splash!",
                NearAndFar(new(Place.Hills, Mood.Snow), Snowdrift(), "🥭", "these", Roof(-330), new(-330, 400), Tree(400), new(400, 270), Pic("💦", 120, 60, 260).Floating().Comes(.1f), Pic("💦", 600, 60, 260).Floating().Comes(.4f))),
            ("Who can catch that lemon?", "that 🍋", "Right! It's on a boat.",
                NearAndFar(new(Place.Sea), Pier(), "🍋", "that", Boat(-330), new(-330, 155), Hillock(400), new(400, 250), Friend("🦆", -60, Pose.Cheer, .5f, 60))),
        ];
        (string Answer, string Reply, Node Page)[] built =
        [
            ("this,is a,pear", "This is a pear. Crunch!",
                Page(Place.Garden, Until(Friend("bear", 0, Pose.Hold, 1.3f, -420, "🍐"), Friend("bear", 0, Pose.Eat, 1.3f, -420, "🍐").Feels(Feeling.Yummy)), Friend("mouse", -520, Pose.Cheer, 1.2f))),
            ("those,are,peaches", "Those are peaches, and a bird eats them.",
                Page(Place.Meadow, [Friend("mouse", -560, Pose.PointUp, 1.4f), Near("oak", 360, 60, 1000), .. InRows(8, 4, 170, 160, 360, 230).Select(at => Pic("🍑", at.X, at.Y, 150).Floating()),
                    Then(Pic("🐦", 1100, 300, 260).Floating().Moves(330, 250, 0, 1))])),
            ("that,is a,peach", "That is a peach, or is it the sun?",
                Page(new Backdrop(Place.Hills, Mood.Evening), FarHill(400, 40, 1200), Until(Pic("🍑", 400, 170, 280).Floating(), Pic("🍑", 400, 170, 280).Floating().Moves(400, 330, 0, 1.2f), Pic("✨", 620, 400, 170).Floating().Comes(1)),
                    Friend("mouse", -560, Pose.PointUp, 1.4f))),
            ("these,are,pears", "These are pears. One for everybody!",
                Page(Place.Garden, [Friend("bear", 0, Pose.Carry, 1.3f, -420), .. SideBySide(3, 170).Select(x => Pic("🍐", x, -60, 210).Floating()), Then(Friend("mouse", -480, Pose.Eat, 1.2f, holds: "🍐"), Friend("pip", 480, Pose.Eat, 1.1f, holds: "🍐"))])),
        ];
        var part = new C6_L04_V4();
        var below = new SentenceBook(-80);
        var scene = AskOnPages(part, Place.Kitchen, "bear",
        [
            .. heard.Select(h => new QuestionPage(h.Line, h.Answer, h.Page, h.Reply)),
            .. built.Select(b => new QuestionPage("", b.Answer, below.Picture(b.Page), b.Reply)),
        ]);
        foreach (var (problem, (answer, reply, _)) in part.problems.Skip(heard.Length).Zip(built)) (problem._questionText, problem._questionAudio) = ([], []);
        // As a sentence goes, from left to right. Of the fruits only those lie there that are to be seen.
        (float X, string[] Words)[] columns = [(-675, ["this", "these"]), (-225, ["that", "those"]), (225, ["is a", "are"]), (675, ["peach", "peaches"]), (675, ["pear", "pears"])];
        var pictures = scene["QuizPanel"];
        scene.Add(Later("ButtonPanel1", Group("", 0, 0, World.Width, World.Height,
        [
            new Offered { words = [.. built.Select(b => b.Answer.Contains("pear") ? "peach,peaches" : "pear,pears")], first = heard.Length },
            .. columns.SelectMany(column => column.Words.Select((word, row) =>
            {
                var card = Named(word, WordCard(word, 420, 120, column.X, -155 - row * 138).Calls(part.OnButtonClick));
                // A fruit ends its sentence.
                if (column.X == 675) card["right"].Add(new TellsOn { pictures = pictures });
                return card;
            })),
        ])));
        scene.Add(Later("EndFrame", View(new(Place.Kitchen), 1.4f, 0, 40,
            Friend("mouse", -420, Pose.Hold, 1.5f, -440, "🕶️").Feels(Feeling.Shy), Friend("grandma", 60, Pose.Cheer, 1.3f, -440), Friend("bear", 600, Pose.Eat, 1.1f, -430, "🍐"))));
        return scene.LooksFirst(
            ([("mouse", "Grandma's glasses! I can see fruit. Is this an orange?")], View(new(Place.Kitchen), 1.5f, 0, 60,
                Friend("bear", 200, Pose.Stand, 1.75f, -640).Feels(Feeling.Surprised), Pic("📦", -330, -340, 460), InGlasses("mouse", -300, Pose.Point, 1.5f, -170))),
            ([("bear", "No! This is my nose!")], View(new(Place.Kitchen), 1.3f, 200, 40,
                Friend("bear", 330, Pose.Sneeze, 1.4f), Pic("📦", -220, -330, 420), InGlasses("mouse", -200, Pose.Fall, 1.3f, -140).Moves(-640, -400, .3f, .6f))),
            ([("mouse", "And what are those? Kiwis!")], View(new(Place.Room), 1.3f, -200, 40,
                InGlasses("mouse", -520, Pose.Point, 1.5f), Pic("slippers", 420, -250, 460), Friend("bear", 20, Pose.Laugh, .9f, -300))),
            ([("bear", "Those are Grandpa's slippers!")], View(new(Place.Room), 1.5f, 200, 40,
                Friend("grandpa", 120, Pose.Shrug, 1.3f, -440).Wears(Clothes.Barefoot).Feels(Feeling.Surprised), InGlasses("mouse", 640, Pose.Shrug, 1.2f, -300).Feels(Feeling.Surprised), Pic("slippers", 600, -330, 340), Friend("bear", -480, Pose.Laugh, 1.2f))),
            ([("mouse", "Oh! Now you, please. Use your ears!")], View(new(Place.Kitchen), 1.7f, 0, 60,
                Friend("mouse", -120, Pose.Ears, 2, -480), Pic("🕶️", 460, -290, 330))));
    }

    // Fox tries everything that he sees through the glasses.
    public Node V7()
    {
        static Node Fox(float x, Pose pose, Sprite? holds = null, float size = 1.3f) => InGlasses("fox", x, pose, size, -430, holds);
        (Node Page, string Line, string Word, string Reply, string Other, string OtherReply)[] asked =
        [
            (Page(Place.Kitchen,
                [Until(Fox(0, Pose.Carry), Fox(0, Pose.Mouth).Feels(Feeling.Yummy), Pic("❤️", 360, 230, 220).Floating().Comes(.4f)),
                    .. SideBySide(3, 190).Select(x => Until(Pic("🍓", x, -90, 240).Floating(), Pic("🍓", x, -90, 240).Floating().Moves(0, 60, .1f + (x + 190) / 700, .3f).Grows(.1f, .1f + (x + 190) / 700, .4f)))]),
                "These are … what? Two words are right!", "strawberries", "These are strawberries. Yummy!", "red", "Yes, these are red, like Bear's shirt."),
            (Page(Place.Hills,
                FarHill(400, 60, 1200),
                Until(AsOne(Fox(-520, Pose.PointUp), Pic("🍋", 400, 180, 260).Floating()),
                    Fox(-520, Pose.Head).Feels(Feeling.Sour), Pic("🍋", 400, 180, 260).Floating().Moves(-420, 260, 0, .8f).Turns(500, 0, .8f).Moves(-60, -330, .8f, .6f))),
                "That is … what?", "lemon", "That's a lemon. Fox knows it well.", "sour", "Yes, that's sour. Ask Fox's face!"),
            (Page(Place.Mountains,
                [Friend("🐔", 430, Pose.Stand, .6f, 60), FarHill(430, 70, 1200), Until(Fox(-520, Pose.PointUp), Fox(-520, Pose.Sneeze)),
                    .. InRows(6, 3, 200, 170, 420, 260).Select((at, i) => Until(Pic("white feather", at.X, at.Y, 200).Floating(), Pic("white feather", at.X, at.Y, 200).Floating().Moves(at.X - 800, at.Y - 60 * i, .1f * i, 1.3f).Turns(200, 0, 1.6f)))]),
                "Those are … what?", "feathers", "Those are feathers. The hen wants them back!", "white", "Yes, those are white, like snow."),
            (Page(Place.Kitchen,
                [Until(Fox(-430, Pose.Hold, "🥄"), Fox(-430, Pose.Mouth).Feels(Feeling.Scared), Pic("💫", -430, 330, 260).Floating()), Table(280, Ground - 40, 900, 240), Near("open pot", 280, 10, 620), .. SideBySide(3, 170).Select(x => Pic("🪨", 280 + x, 160, 250).Floating()), Near("open pot front", 280, 10, 620)]),
                "These aren't potatoes. They are … what?", "stones", "Right, they are stones. Poor soup!", "hard", "Right, they are hard. Careful, teeth!"),
            (Page(Place.LivingRoom,
                Fox(-60, Pose.Hold, size: 1.45f), Until(Pic("🐁", -60, -40, 300).Floating(), Pic("🐁", -60, -40, 300).Floating().Bobs(0, 90, .1f).Bobs(0, 90, .7f), Pic("🎵", 330, 210, 230).Floating().Comes(.2f), Pic("🎶", -430, 160, 230).Floating().Comes(.5f))),
                "This is … what?", "mouse", "This is a mouse. She isn't for sale.", "tiny", "Yes, this is tiny, but it can sing."),
        ];
        var part = new C6_L04_V7
        {
            rightText = [.. asked.Select(a => a.Reply)],
            rightText_audio = Spoken(asked.Select(a => a.Reply)),
            wrongText = [.. asked.Select(a => a.OtherReply)],
            wrongText_audio = Spoken(asked.Select(a => a.OtherReply)),
            problems = [.. asked.Select(a => Ask(a.Line, a.Word))],
        };
        // What a thing is like is as right as its name.
        Card[] cards =
        [
            .. asked.Select(a => new Card { _identifier = a.Word }),
            .. asked.Select(a => new Card { _identifier = a.Other, _description = a.Word }),
        ];
        int[] order = [0, 6, 3, 9, 2, 5, 1, 8, 4, 7];
        var book = new SentenceBook(-200);
        var pictures = WithEachQuestion(asked.Select(a => book.Picture(a.Page)));
        part.cards = [.. order.Select(i => cards[i])];
        part.cardTransList = [.. part.cards.Select((card, i) => WordCard(card._identifier, 444, 144, (i % 4 - 1.5f) * 462, -300))];
        foreach (var word in part.cardTransList) word["right"].Add(new TellsOn { pictures = pictures });
        return On(Place.Kitchen, Scene(part, [pictures, FewAtOnce.Of(part.cardTransList), .. part.cardTransList]));
    }

    // What Grandma names isn't what the child sees.
    public Node V8()
    {
        static Node Wearing(float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null) => InGlasses("grandma", x, pose, size, y, holds);
        static Node Surprised(float x, float size = 1.2f, float y = -430) => Wearing(x, Pose.Cheer, size, y).Feels(Feeling.Surprised);
        (string Word, string Line, Node Page)[] asked =
        [
            ("this", "One warm hat, here on my head!", Page(Place.Room,
                Until(AsOne(Wearing(0, Pose.Stand, 1.05f), Friend("black cat", 0, Pose.Sit, .6f, 90)),
                    Surprised(0, 1.05f), Friend("black cat", 0, Pose.Cheer, .6f, 90).Does(Pose.Jump, 1.9f).Moves(500, -400, 1.9f, .8f)))),
            ("that", "One big cheese, far up in the sky!", Page(new Backdrop(Place.Hills, Mood.Night),
                Pic("🌕", 300, -10, 480).Floating(), Wearing(-560, Pose.PointUp), Then(Friend("mouse", 300, Pose.Eat, .7f, 200, "🧀").Feels(Feeling.Yummy).Meant()))),
            ("these", "Two soft slippers, here on my feet!", Page(Place.Bedroom,
                Until(Wearing(0, Pose.Point, 1.25f, -380), Surprised(0, 1.25f, -380)),
                Until(AsOne(Friend("🐇", -100, Pose.Sleep, .7f, -430), Friend("🐇", 160, Pose.Sleep, .7f, -430)),
                    Friend("🐇", -130, Pose.Cheer, .8f, -430).Does(Pose.Jump, 1.9f).Moves(-700, -420, 1.9f, 1), Friend("🐇", 190, Pose.Cheer, .8f, -430).Does(Pose.Jump, 1.9f).Moves(700, -420, 1.9f, 1)))),
            ("those", "Lots of snowballs, over there on the hill!", Page(Place.Hills,
                [FarHill(380, 60, 1300), Wearing(-580, Pose.PointUp),
                    .. new[] { 60f, 290, 520, 740 }.Select((x, i) => Until(Friend("🐑", x, Pose.Sleep, .42f, 10 + i % 2 * 30), Friend("🐑", x, Pose.Cheer, .42f, 10 + i % 2 * 30)))])),
            ("this", "One fish, here on my own hook!", Page(Place.River,
                Wearing(-300, Pose.Fish, 1.25f), Pic("old-boot", 200, -60, 330).Floating(), Then(Friend("🐸", 210, Pose.Cheer, .5f, 50).Meant()))),
            ("those", "Big birds, far up over the houses!", Page(Place.Street,
                [Wearing(-560, Pose.PointUp), .. new[] { "👕", "👖", "🧦", "👗" }.Select((what, i) => Until(Pic(what, -130 + i * 210, 170 + i % 2 * 110, 230).Floating().Wobbles(14, .2f).Wobbles(14, 1), Pic(what, -130 + i * 210, 170 + i % 2 * 110, 230).Floating().Moves(-30 + i * 240, 200 + i % 2 * 80, 0, 1.6f))),
                    Then(Friend("grandpa", -60, Pose.Run, .9f, -430).FacingRight().Moves(560, -430, .1f, 1.6f))])),
            ("that", "One giant is waving, far away on the hill!", Page(Place.Hills,
                FarHill(420, 0, 1300), Until(Pic("windmill", 420, 220, 560).Floating(), Pic("windmill", 420, 220, 560).Floating().Wobbles(6, .1f).Wobbles(6, .6f), Pic("💨", 60, 260, 240).Floating()), Wearing(-560, Pose.Wave))),
            ("these", "Three little brushes, here in my arms!", Page(Place.Garden,
                [Until(Wearing(0, Pose.Carry, 1.3f), Wearing(0, Pose.Laugh, 1.3f)), .. SideBySide(3, 200).Select((x, i) => Until(Pic("🦔", x, -110, 230).Floating(), Pic("🦔", x, -110, 230).Floating().Bobs(0, 120, .1f + i * .2f).Bobs(0, 80, .8f + i * .2f)))])),
            ("this", "One black bird, here on my nose!", Page(Place.Room,
                Wearing(0, Pose.Stand, 1.9f, -820).Feels(Feeling.Surprised), Until(Pic("🪰", 0, 10, 190).Floating(), Pic("🪰", 0, 10, 190).Floating().Grows(1.5f, .1f, .4f).Wobbles(30, .5f).Moves(560, 200, 1.9f, .6f)))),
            ("those", "Little red cars, at the end of the street!", Page(Place.Street,
                [Wearing(-560, Pose.PointUp), .. SideBySide(4, 210).Select(x => Until(Pic("🍑", 420 + x, -230, 190), Pic("🍑", 420 + x, -230, 190).Moves(620 + x, -230, 0, 4).Turns(-900, 0, 4)))])),
        ];
        var part = new C6_L04_V8
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Word},picture"))],
        };
        var book = new SentenceBook(-180);
        part.dragItems = [.. four.Select(w => new Card { _identifier = w })];
        var views = Group("views", 0, -150, World.Width, World.Height, [new TurnsWithQuestions(), .. asked.Select(a => Later(book.Picture(a.Page)))]);
        part.dragItemList = [.. four.Select(w => DragCard(w, 430, 150, longest: 5).With(RightMark(430, 150).With(new Passing(), new TellsOn { pictures = views })))];
        var picture = Group("picture", 0, 150, World.Width, 660, new Shape { Color = Color.Clear }, views);
        PlacesFor(part, picture);
        return WithCounter(
            On(Place.Market, Scene(part, [picture, .. part.dragItemList.Select((card, i) => Home(card, (i - 1.5f) * 460, -272))])),
            part,
            View(new(Place.Market), 1.4f, 0, 40,
                [new Confetti(), Friend("mei", -560, Pose.Hold, 1.2f, -430, "🕶️"), Friend("grandma", -60, Pose.Cheer, 1.3f, -440).Feels(Feeling.Surprised), .. Hill(520, -390)]));
    }
}
