/*
 * Builds two picture quizzes: in V7 the child picks the card for a thing that Fox has mistaken for
 * another, in V8 she drags this, that, these or those onto a picture that Grandma misnames. Each
 * method starts from a table, asked, whose rows hold a question's page, line and answer, and turns
 * it into lists that must keep the same order. WithEachQuestion makes one node of the pages, and
 * this has to exist before the right marks are finished, because the TellsOn in each mark points
 * at it. Beside and Mixed place the words at the right edge, for V2 as well.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Words lie at the right edge, one below the other, so that a picture has all the rest.
public sealed partial class C6_L04
{
    /// <summary>
    /// Slots 0 to 3 lie at y 235, 63, -109 and -281. The step of 172 has to stay above the height
    /// of the tallest card put here: that's 166 in V7, which leaves a gap of 6.
    /// </summary>
    static Vector2 Beside(int i) => new(776, 235 - i * 172);

    // Who looks for a word has to read it each time.
    static MovesWithQuestions Mixed(int word)
    {
        // Each string arranges the words for one question, and its digit at position n is the slot
        // of word n. It must hold each of 0 to 3 once, or two words would share a slot. There are
        // ten strings because V8 has ten questions.
        string[] orders = ["0123", "2031", "1302", "3210", "0213", "2301", "1032", "3120", "0321", "1203"];
        // Taking away '0' turns the digit into a number. In the second order, 2031, word 0 goes to
        // slot 2 at y -109, word 1 to slot 0 at 235, word 2 to slot 3 and word 3 to slot 1. A word
        // outside 0 to 3 throws.
        return new() { At = [.. orders.Select(order => (Vector2?)Beside(order[word] - '0'))] };
    }

    // Fox takes everything for something else. What is it really?
    public Node V7()
    {
        static Node Fox(float x, Pose pose, Sprite? holds = null, float size = 1.6f, float y = -600) => InGlasses("fox", x, pose, size, y, holds);
        (Node Page, string Line, string Word, Sprite Picture, string Reply, string Taken, Sprite For)[] asked =
        [
            (View(Place.Kitchen, 1.7f, 100, 60,
                [Until(Fox(-180, Pose.Carry), Fox(-180, Pose.Mouth).Feels(Feeling.Yummy), Pic("❤️", 300, 330, 260).Comes(.4f)),
                    .. SideBySide(3, 240).Select(x => Then(Pic("🍓", -180 + x, -130, 300).Moves(-180, 60, .1f + (x + 240) / 700, .3f).Grows(.1f, .1f + (x + 240) / 700, .4f)))]),
                "<by=owl>\"These are red hearts!\" No, Fox! These are red and sweet.", "strawberries", "🍓", "These are strawberries. Yummy!", "hearts", "❤️"),
            (View(Place.Hills, Mood.Evening, 1.1f, 0, 20,
                FarHill(270, 40, 800),
                Until(AsOne(Fox(-600, Pose.PointUp), Glow(270, 130)),
                    Fox(-600, Pose.Head).Feels(Feeling.Sour), Pic("🍋", 270, 130, 190).Moves(-480, 200, 0, .8f).Grows(1.8f, 0, .8f).Turns(720, 0, .8f).Moves(-60, -330, .8f, .6f))),
                "<by=owl>\"That's the sun!\" No, Fox! That's yellow, but it's sour.", "lemon", "🍋", "That's a lemon. I know it well.", "sun", "🌞"),
            (View(Place.Mountains, 1.1f, 0, 20,
                [Friend("🐔", 270, Pose.Cheer, .55f, 40), FarHill(270, 50, 800), Until(Fox(-600, Pose.PointUp), Fox(-600, Pose.Sneeze)),
                    .. new (float X, float Y)[] { (-40, 400), (130, 320), (20, 190), (420, 400), (560, 290), (520, 130) }.Select((at, i) => Until(Oval(at.X, at.Y, 54, 54, Color.White), Pic("white feather", at.X, at.Y, 200).Moves(at.X - 800, at.Y - 60 * i, .1f * i, 1.3f).Turns(200, 0, 1.6f)))]),
                "<by=owl>\"Those are snowflakes!\" No, Fox! Those are white, but they aren't cold.", "feathers", "white feather", "Those are feathers. The hen wants them back!", "snowflakes", "❄️"),
            (View(Place.Kitchen, Mood.Night, 1.6f, -100, 60,
                [Until(Fox(-620, Pose.Hold, "🥄"), Fox(-620, Pose.Mouth).Feels(Feeling.Scared), Pic("💫", -620, 420, 260)), Table(130, -600, 860, 300),
                    Near("open pot", 130, -150, 760), .. SideBySide(3, 200).Select(x => Then(Pic("🪨", 130 + x, 40, 300))), Near("open pot front", 130, -150, 760)]),
                "<by=owl>\"These are potatoes!\" No, Fox! These are grey and very heavy.", "stones", "🪨", "These are stones. Poor soup! Poor teeth!", "potatoes", "🥔"),
            (View(Place.LivingRoom, 1.7f, -100, 60,
                Until(Fox(-580, Pose.Point).FacingRight(), Fox(-580, Pose.Dance)), Table(230, -560, 620, 330, "#FFB3C7"),
                Until(Pic("🎩", 200, -40, 460).Floating(), Pic("🐁", 200, -50, 460).Floating().Bobs(0, 90, .1f).Bobs(0, 90, .7f), Pic("🎵", 430, 260, 230).Comes(.2f), Pic("🎶", -60, 330, 210).Comes(.5f))),
                "<by=owl>\"This is my phone. Hello?\" No, Fox! This is grey, and it has a tail.", "mouse", "🐁", "This is a mouse. And she can sing!", "phone", "📱"),
        ];
        // Replies, spoken replies and problems are taken from asked row by row, so entry i of each
        // belongs to question i. The row's Word is the answer and has to equal the _identifier of
        // a card.
        var part = new C6_L04_V7
        {
            rightText = [.. asked.Select(a => a.Reply)],
            rightText_audio = Spoken(asked.Select(a => a.Reply)),
            problems = [.. asked.Select(a => Ask(a.Line, a.Word))],
        };
        (string Word, Sprite Picture)[] cards = [.. asked.SelectMany(a => new[] { (a.Word, a.Picture), (a.Taken, a.For) })];
        // SelectMany puts the right word and the one Fox takes it for next to each other: 0
        // strawberries, 1 hearts, 2 lemon, 3 sun and so on up to 9. The nodes come from the same
        // list, so card i and node i are the same word.
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Word })];
        part.cardTransList = [.. cards.Select((c, i) =>
        {
            // Ten cards share four slots. Cards 0, 4 and 8 would cover each other on slot 0, which
            // is why FewAtOnce gets the whole list below. The two words of one row are neighbours
            // here, so they land on different slots.
            var card = WordCard(c.Word, 340, 166, Beside(i % 4).X, Beside(i % 4).Y);
            // The card reaches from -83 to 83 around its centre. A picture of 108 at 28 takes
            // about -26 to 82, so the word goes down to -47, where size 42 still fits under it.
            card["face"].Add(Pic(c.Picture, 0, 28, 108));
            card["face"]["text"].Get<Label>()!.FontSize = 42;
            card["face"]["text"].Position = new(0, -47);
            return card;
        })];
        var pictures = WithEachQuestion(asked.Select(a => a.Page));
        // The right mark shows when the word is right, and TellsOn then moves the page on from
        // what Fox believes to what it really is, as from carrying hearts to eating strawberries.
        foreach (var word in part.cardTransList) word["right"].Add(new TellsOn { pictures = pictures });
        return On(Place.Kitchen, Scene(part, [pictures, FewAtOnce.Of(part.cardTransList), .. part.cardTransList]));
    }

    // What Grandma names isn't what the child sees.
    public Node V8()
    {
        static Node Wearing(float x, Pose pose, float size = 1.55f, float y = -640) => InGlasses("grandma", x, pose, size, y);
        // Goes through Wearing so that only pose and feeling change when Until swaps the two. A
        // page with its own size and y has to give the same numbers to both.
        static Node Surprised(float x, float size = 1.55f, float y = -640) => Wearing(x, Pose.Cheer, size, y).Feels(Feeling.Surprised);
        // Two rabbits lie back to back, and she stands on both.
        static Node OnSlippers(string how, Node who) => AsOne(Pic($"rabbit {how}", -330, -178, 500).Floating(), Pic($"rabbit {how}", -30, -178, 500).Mirrored().Floating(), who);
        (string Word, string Line, Node Page)[] asked =
        [
            ("this", "One warm hat, here on my head!", View(Place.Room, 1.6f, 100, 60,
                Until(AsOne(Wearing(-180, Pose.Stand, 1.6f, -760), Friend("black cat", -180, Pose.Sit, .95f, 20)),
                    Surprised(-180, 1.6f, -760), Friend("black cat", -180, Pose.Cheer, .95f, 20).Does(Pose.Jump, 1.9f).Moves(400, -400, 1.9f, .8f)))),
            ("these", "Two soft slippers, here on my feet!", View(Place.Bedroom, 1.8f, 0, 60,
                Until(OnSlippers("sleeps", Wearing(-180, Pose.Stand, 1.05f, -290).Meant()), OnSlippers("lies talking", Surprised(-180, 1.05f, -290).Meant()).Bobs(0, 40, .1f).Bobs(0, 40, .7f)))),
            ("that", "One big cheese, far up in the sky!", View(Place.Hills, Mood.Night, 1.1f, 0, 20,
                Pic("🌕", 230, 150, 420), Wearing(-600, Pose.UseATelescope), Then(Friend("mouse", 230, Pose.Eat, .55f, 250, "🧀").Feels(Feeling.Yummy).Meant()))),
            ("those", "Lots of snowballs, over there on the hill!", View(Place.Hills, 1.1f, 0, 20,
                [FarHill(230, 60, 860), .. new[] { -30f, 130, 300, 460 }.Select((x, i) => Until(Friend("🐑", x, Pose.Sleep, .38f, 10 + i % 2 * 24), Friend("🐑", x, Pose.Cheer, .38f, 10 + i % 2 * 24))), Wearing(-600, Pose.PointUp)])),
            ("this", "One fish, here on my own hook!", View(Place.River, Mood.Evening, 1.5f, 0, 60,
                Wearing(-480, Pose.Fish), Then(Friend("🐸", 90, Pose.Cheer, .75f, -190).Meant()), Pic("old-boot", 150, -255, 400))),
            ("those", "Big birds, far up over the houses!", View(Place.Street, 1.1f, 0, -20,
                [Stroke("M -480 -350 L 700 -350", 8, "#FFFFFF"), .. new[] { "👕", "👖", "🧦", "👗" }.Select((what, i) => Until(Pic(what, -190 + i * 170, 265, 190).Wobbles(14, .2f).Wobbles(14, 1), Pic(what, -190 + i * 170, 265, 190).Moves(-130 + i * 180, 270 + i % 2 * 60, 0, 1.6f))),
                    Then(Friend("grandpa", -100, Pose.Run, .9f, -330).FacingRight().Moves(260, -330, .1f, 1.6f)), Wearing(-620, Pose.Shoulders)])),
            ("that", "One giant is waving, far away on the hill!", View(Place.Hills, Mood.Evening, 1.1f, 0, 20,
                Until(Pic("windmill", 250, 130, 440), Pic("windmill", 250, 130, 440).Wobbles(6, .1f).Wobbles(6, .6f), Pic("💨", -60, 230, 200)), FarHill(250, 0, 800), Wearing(-600, Pose.Wave))),
            ("these", "Three little brushes, here in my arms!", View(Place.Garden, 1.7f, 100, 60,
                [Until(Wearing(-180, Pose.Carry, 1.9f, -700), Wearing(-180, Pose.Laugh, 1.9f, -700)),
                    .. SideBySide(3, 290).Select((x, i) => Until(Pic("🦔", -180 + x, -220, 320),
                        Pic("🦔", -180 + x, -220, 320).Bobs(0, 120, .1f + i * .2f).Bobs(0, 80, .8f + i * .2f)))])),
            ("this", "One little bird, here on my nose!", View(Place.LivingRoom, 2, 0, 60,
                Wearing(-180, Pose.Stand, 2.5f, -1060).Feels(Feeling.Surprised), Until(Pic("🪰", -180, -60, 150), Pic("🪰", -180, -60, 150).Grows(1.5f, .1f, .4f).Wobbles(30, .5f).Moves(460, 300, 1.9f, .6f)))),
            ("those", "Four little cars, at the end of the street!", View(Place.Street, Mood.Evening, 1, 0, 0,
                [.. SideBySide(4, 130).Select(x => Until(Pic("🍑", 260 + x, -190, 120), Pic("🍑", 260 + x, -190, 120).Moves(-400 + x, -190, 0, 1.6f).Turns(-900, 0, 1.6f).Sounds("fx:roll", .1f))), Wearing(-620, Pose.Beckon)])),
        ];
        // An answer is a pair such as "those,picture": the word to drag and the name of the node
        // to drop it on. The cards have to go back after a drop, since four words serve ten
        // questions and "this" is right in three of them.
        var part = new C6_L04_V8
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Word},picture"))],
        };
        // Cards, nodes and homes all follow the order of four, so one index i picks the word, its
        // slot and its row of moves.
        part.dragItems = [.. four.Select(w => new Card { _identifier = w })];
        var views = WithEachQuestion(asked.Select(a => a.Page));
        // The 5 is the length of "these" and "those", the longest words here. Passing hides the
        // mark again, so that it can be shown anew, and TellsOn with it, when the word is right in
        // a later question.
        part.dragItemList = [.. four.Select(w => DragCard(w, 330, 154, longest: 5).With(RightMark(330, 154).With(new Passing(), new TellsOn { pictures = views })))];
        // The drop target is clear, so the page under it stays visible. It reaches from -955 to
        // 585, while the cards, 330 wide around 776, begin at 611 and so don't touch it at home.
        // Its name is the second half of each answer and has to stay the same.
        var picture = Group("picture", -185, 0, 1540, 1000, new Shape { Color = Color.Clear });
        PlacesFor(part, picture);
        // Mixed moves the Home and not the card, so a card that goes back finds the slot of the
        // current question. The cards come last in the scene to be drawn over views and target.
        return WithCounter(
            On(Place.Sea, Scene(part, [views, picture, .. part.dragItemList.Select((card, i) => Home(card, Beside(i).X, Beside(i).Y).With(Mixed(i)))])),
            part,
            View(Place.Market, Mood.Evening, 1.4f, 0, 40,
                [new Confetti(), Friend("mei", -560, Pose.Hold, 1.4f, -480, "🕶️"), Friend("grandma", -20, Pose.Cheer, 1.6f, -520).Feels(Feeling.Surprised), Pile(590, -390, .95f)]));
    }
}
