/*
 * Builds three exercises on near and far, one and many, with the cards in a column at the right
 * edge and a wide picture beside them. Each method starts from a table whose rows keep picture,
 * sentence, answer and reply together, then cuts it into problems and pages in row order, so one
 * index stands for the same question in both. V2 asks for a pointing word and later for a fruit as
 * well, V7 for the name of a thing, and V8 has a word dragged onto the picture. A card that
 * completes an answer carries a TellsOn that refers to the pictures, so those are made first.
 */
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Words lie at the right edge, one below the other, so that a picture has all the rest.
public sealed partial class C6_L04
{
    /// <summary>
    /// Gives the middle of place i, counted from the top: 0 lies at y 235, 1 at 63, 2 at -109 and 3
    /// at -281. The step of 172 leaves a gap of 6 between cards 166 high, the tallest used here, so
    /// taller cards would overlap. A fifth place would be at -453, so longer lists subtract 4 or
    /// take the index modulo 4 to begin at the top again.
    /// </summary>
    static Vector2 Beside(int i) => new(776, 235 - i * 172);

    /// <summary>
    /// Plays two rounds. The rows of near ask for one pointing word; those of both ask for two
    /// parts in one text, such as "those,mangoes". The second round is put together first, because
    /// the first takes it as nextQuiz. Each part of an answer must be spelt exactly like a card's
    /// identifier, since the text is what ties them.
    /// </summary>
    public Node V2()
    {
        // Where Until shows the mouse in two poses, x, size and y are written the same in both, so
        // that she changes her pose without jumping to another spot.
        static Node Mouse(Pose does, float size = 1.9f, float x = -620, float y = -640, Sprite? holds = null) => Friend("mouse", x, does, size, y, holds);
        (Node Page, string Line, string Answer, string Wrong)[] near =
        [
            (View(new(Place.Garden), 1.8f, 200, 100, Until(Mouse(Pose.Hold, 2.4f, -180, -640, "🍓"), Mouse(Pose.Eat, 2.4f, -180, -640, "🍓").Feels(Feeling.Yummy))),
                "Mouse holds one strawberry. What does she say?", "this", "There's only one, and it's near. It's in her hand!"),
            (View(new(Place.Hills), 1.1f, 0, 20,
                    Pic("🌳", 420, 200, 380).Floating(), FarHill(290, 60, 760),
                    Until(OnTheHill("🍎", 200, 112, 130), Pic("🍎", 200, 112, 130).Floating().Bobs(0, 90, .1f).Bobs(0, 60, .8f).Wobbles(20, 1.4f)), Mouse(Pose.Point).FacingRight()),
                "One apple, on the hill over there!", "that", "There's only one, but look how far away it is!"),
            (View(new(Place.Garden, Mood.Evening), 1.5f, -200, 60,
                [
                    Until(Mouse(Pose.Cheer, 1.8f, -180, -430), Mouse(Pose.Eat, 1.8f, -180, -430, "🍇").Feels(Feeling.Yummy)),
                    Table(-180, -560, 1400, 300), Box(-180, -250, 1040, 70, 35, Color.White, "#DCE6F5"),
                    .. SideBySide(3, 330).Select(x => Pic("🍇", -180 + x, -130, 330).Floating()),
                ]),
                "A lot of grapes, right here on my plate.", "these", "There are a lot, and I can touch them."),
            (View(new(Place.Night), 1.2f, 0, 60,
                [.. InRows(9, 5, 200, 190, 130, 290).Select((at, i) => Until(Pic("⭐", at.X, at.Y, 110 + i % 3 * 20), Pic("🌟", at.X, at.Y, 170).Turns(180, 0, 1))), Mouse(Pose.PointUp, 1.7f)]),
                "Stars! I can't touch them.", "those", "There are a lot, and they are very far away."),
            (View(new(Place.Kitchen), 1.8f, 100, 100,
                    Table(80, -640, 900, 400), Until(Mouse(Pose.Point, 2, -560, -640).FacingRight(), Mouse(Pose.Eyes, 2, -560, -640).Feels(Feeling.Sour)),
                    Until(Pic("🍋", -90, -20, 480).Floating(), Pic("🍋", -90, -20, 480).Floating().Wobbles(20, .2f), Pic("💦", -270, 330, 260).Mirrored().Floating().Comes(.2f))),
                "Look! My finger is on one lemon.", "this", "One lemon, under my finger!"),
            (View(new(Place.River), 1, 0, 0,
                [.. new[] { 60f, 250, 440 }.Select(x => Until(Pic("🦆", x, -110, 150), Pic("🦆", x, -110, 150).Bobs(0, 25, x / 900).Wobbles(14, .7f + x / 900))), Mouse(Pose.Wave, 2)]),
                "Ducks! But they are across the river.", "those", "More than one, and far from here."),
        ];
        (Node Page, string Line, string Answer, string Reply)[] both =
        [
            (View(new(Place.Hills, Mood.Evening), 1.1f, 0, 20,
                    FarHill(260, 60, 780), Pic("🥭", 210, 165, 130).Floating(), Pic("🥭", 300, 165, 130).Floating(), Pic("🧺", 255, 100, 210),
                    Until(Friend("fox", -560, Pose.PointUp, 1.55f, -600), Friend("fox", -560, Pose.Run, 1.55f, -600).FacingRight().Moves(0, -330, 0, 1.2f).Grows(.5f, 0, 1.2f))),
                "What does Fox see over there?", "those,mangoes", "Those are mangoes. He runs to them!"),
            (View(new(Place.Garden), 2, 200, 100, Friend("fox", -180, Pose.Stand, 2.6f, -1010).Feels(Feeling.Sour), Until(Pic("🍋", -60, 70, 230).Floating(), Pic("🍋", -60, 70, 230).Floating().Turns(360, 0, 1).Bobs(0, 60, 1.2f))),
                "What is on his nose?", "this,lemon", "This is a lemon. Fox makes a sour face."),
            (View(new(Place.Bedroom), 1.7f, -100, 60,
                [Friend("bear", -180, Pose.Laugh, 2, -700), .. SideBySide(3, 250).Select(x => Until(Pic("🥝", -180 + x, -260, 270).Floating(), Pic("🥝", -180 + x, -260, 270).Floating().Bobs(0, 160, .2f + x / 800).Bobs(0, 90, .9f + x / 800)))]),
                "What does Bear have?", "these,kiwis", "These are kiwis, and they tickle."),
            (View(new(Place.Sea, Mood.Evening), 1, 0, 0,
                    Until(Loaded("rowing boat", "🍈", 230, -100, 1, 230), Loaded("rowing boat", "🍈", 230, -100, 1, 230).Moves(90, 0, 0, 3)), Friend("fox", -580, Pose.PointUp, 1.55f, -620)),
                "What is in the boat?", "that,melon", "That's a melon. It can't row!"),
        ];
        var second = new C6_L04_V2_quiz { rightClip = "fx:right", problems = [.. both.Select(b => Ask(b.Line, b.Answer, b.Reply))] };
        (string Name, Sprite? Picture)[] cards = [.. four.Select(w => (w, (Sprite?)null)), ("lemon", "🍋"), ("mangoes", "pointing/three/🥭"), ("kiwis", "pointing/three/🥝"), ("melon", "🍈")];
        // Cards and their nodes are made from the same list in the same order, so index 5 is
        // "mangoes" in both. Add or move an entry in cards, not in one of the two results.
        second.cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        // A missing picture marks a pointing word. The four fruits take the same places as the
        // four words: index 5 gives Beside(1), at y 63, where card 1 lies too. HalfAtOnce below
        // gets this list, as both halves can't be seen in one place together. The 4 holds as long
        // as four has four words.
        second.cardTransList = [.. cards.Select((c, i) => c.Picture is null ? Seen(c.Name, i) : CardNode(c.Name, 320, 164, Beside(i - 4).X, Beside(i - 4).Y))];
        // Page i is told to wait with number i, which is also its problem's index. This has to be
        // set before the next two statements, which read _parent at once.
        second._parent = new Node("pages") { With = { both.Select((b, i) => Snapshots.Waits(i, b.Page)) } }.Fill();
        // The slice leaves out the pointing words, because an answer such as "this,lemon" isn't
        // complete until its fruit.
        foreach (var fruit in second.cardTransList[4..]) fruit["right"].Add(new TellsOn { pictures = second._parent });
        var then = Later(On(Place.Garden, Scene(second, [second._parent, Group("halves", 0, 0, 0, 0, new HalfAtOnce { Cards = second.cardTransList }), .. second.cardTransList])));

        // The node given as nextQuiz is the very one that is put into the scene below. A second
        // copy there would leave the first round leading to a node that isn't shown.
        var part = new C6_L04_V2 { isNext = true, nextQuiz = then, problems = [.. near.Select(n => Ask(n.Line, n.Answer, n.Wrong))] };
        part.cards = [.. four.Select(w => new Card { _identifier = w })];
        // Seen makes new nodes although the second round has the same four words: these lie in
        // another group, and their marks refer to other pictures.
        part.cardTransList = [.. four.Select(Seen)];
        // Starts out empty. The pages go into question_obj and lie under "pictures to come", while
        // the marks on the cards refer to this group.
        part.s_parent = Group("picture", 0, 0, World.Width, World.Height);
        // One word is a whole answer in this round, so all four cards tell the picture, unlike in
        // the second round.
        foreach (var word in part.cardTransList) word["right"].Add(new TellsOn { pictures = part.s_parent });
        part.question_obj = [.. near.Select(n => Later(n.Page))];
        // The group "first" holds just what belongs to the first round, its picture and its cards.
        // The second round and the waiting pages stand next to it, so they don't depend on whether
        // that group is shown.
        return On(Place.Garden,
            Scene(part,
                Group("first", 0, 0, World.Width, World.Height, [part.s_parent, .. part.cardTransList]),
                then,
                Later(Group("pictures to come", 0, 0, World.Width, World.Height, part.question_obj))));

        // One or three, near or far: here one still sees what each word means.
        Node Seen(string word, int i)
        {
            // The index is both the place in the column and the meaning: below 2 is one fruit, and
            // an even number is near. So four has to keep the order this, that, these, those, or
            // the cards would show the wrong picture.
            var card = WordCard(word, 350, 160, Beside(i).X, Beside(i).Y);
            // Far fruit is drawn at .42 of the near size and 14 higher. That makes 116 for index
            // 0, about 49 for 1, 144 for 2 and about 60 for 3. It sits left of the middle, and the
            // word moves 76 to the right to make room.
            card["face"].Add(Pic(i < 2 ? "🍑" : "pointing/three/🍑", -96, i % 2 == 0 ? 0 : 14, (i < 2 ? 116 : 144) * (i % 2 == 0 ? 1 : .42f)).Floating());
            (card["face"]["text"].Position, card["face"]["text"].Get<Label>()!.FontSize) = (new(76, 0), 56);
            return card;
        }
    }

    // Fox takes everything for something else. What is it really?
    public Node V7()
    {
        // What he holds comes before size and y here, but last in InGlasses, so the order of the
        // arguments changes on the way.
        static Node Fox(float x, Pose pose, Sprite? holds = null, float size = 1.6f, float y = -600) => InGlasses("fox", x, pose, size, y, holds);
        (Node Page, string Line, string Word, Sprite Picture, string Reply, string Taken, Sprite For)[] asked =
        [
            (View(new(Place.Kitchen), 1.7f, 100, 60,
                [Until(Fox(-180, Pose.Carry), Fox(-180, Pose.Mouth).Feels(Feeling.Yummy), Pic("❤️", 300, 330, 260).Floating().Comes(.4f)),
                    .. SideBySide(3, 240).Select(x => Until(Pic("🍓", -180 + x, -130, 300).Floating(), Pic("🍓", -180 + x, -130, 300).Floating().Moves(-180, 60, .1f + (x + 240) / 700, .3f).Grows(.1f, .1f + (x + 240) / 700, .4f)))]),
                "\"These are red hearts!\" No, Fox! These are …", "strawberries", "🍓", "These are strawberries. Yummy!", "hearts", "❤️"),
            (View(new(Place.Hills, Mood.Evening), 1.1f, 0, 20,
                FarHill(270, 40, 800),
                Until(AsOne(Fox(-600, Pose.PointUp), Pic("🍋", 270, 130, 190).Floating()),
                    Fox(-600, Pose.Head).Feels(Feeling.Sour), Pic("🍋", 270, 130, 190).Floating().Moves(-480, 200, 0, .8f).Grows(1.8f, 0, .8f).Turns(500, 0, .8f).Moves(-60, -330, .8f, .6f))),
                "\"That's the sun!\" No, Fox! That's a …", "lemon", "🍋", "That's a lemon. Fox knows it well.", "sun", "🌞"),
            (View(new(Place.Mountains), 1.1f, 0, 20,
                [Friend("🐔", 270, Pose.Cheer, .55f, 40), FarHill(270, 50, 800), Until(Fox(-600, Pose.PointUp), Fox(-600, Pose.Sneeze)),
                    .. new (float X, float Y)[] { (-40, 400), (130, 320), (20, 190), (420, 400), (560, 290), (520, 130) }.Select((at, i) => Until(Pic("white feather", at.X, at.Y, 200).Floating(), Pic("white feather", at.X, at.Y, 200).Floating().Moves(at.X - 800, at.Y - 60 * i, .1f * i, 1.3f).Turns(200, 0, 1.6f)))]),
                "\"Those are snowflakes!\" No, Fox! Those are …", "feathers", "white feather", "Those are feathers. The hen wants them back!", "snowflakes", "❄️"),
            (View(new(Place.Kitchen, Mood.Night), 1.6f, -100, 60,
                [Until(Fox(-620, Pose.Hold, "🥄"), Fox(-620, Pose.Mouth).Feels(Feeling.Scared), Pic("💫", -620, 420, 260).Floating()), Table(130, -600, 860, 300),
                    Near("open pot", 130, -150, 760), .. SideBySide(3, 200).Select(x => Pic("🪨", 130 + x, 40, 300).Floating()), Near("open pot front", 130, -150, 760)]),
                "\"These are potatoes!\" No, Fox! These are …", "stones", "🪨", "These are stones. Poor soup! Poor teeth!", "potatoes", "🥔"),
            (View(new(Place.LivingRoom), 1.7f, -100, 60,
                Until(Fox(-580, Pose.Point).FacingRight(), Fox(-580, Pose.Dance)), Table(230, -560, 620, 330, "#FFB3C7"),
                Until(Pic("🐁", 200, -50, 460).Floating(), Pic("🐁", 200, -50, 460).Floating().Bobs(0, 90, .1f).Bobs(0, 90, .7f), Pic("🎵", 430, 260, 230).Floating().Comes(.2f), Pic("🎶", -60, 330, 210).Floating().Comes(.5f))),
                "\"This is my phone. Hello?\" No, Fox! This is a …", "mouse", "🐁", "This is a mouse. And she can sing!", "phone", "📱"),
        ];
        // The replies go into rightText instead of a third text for Ask. Text, sound and problem
        // are taken from asked in the same order and must stay equally long.
        var part = new C6_L04_V7
        {
            rightText = [.. asked.Select(a => a.Reply)],
            rightText_audio = Spoken(asked.Select(a => a.Reply)),
            problems = [.. asked.Select(a => Ask(a.Line, a.Word))],
        };
        (string Word, Sprite Picture)[] cards = [.. asked.SelectMany(a => new[] { (a.Word, a.Picture), (a.Taken, a.For) })];
        // Each row gives two cards side by side, the true name and then Fox's mistake:
        // strawberries 0, hearts 1, lemon 2, sun 3. Five rows make ten cards.
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Word })];
        // Places repeat after four, so cards 0, 4 and 8 share the top one, and FewAtOnce gets the
        // list to keep them apart. A name and its mistake have neighbouring indexes, 2k and 2k +
        // 1, so they fall into the same four.
        part.cardTransList = [.. cards.Select((c, i) =>
        {
            var card = WordCard(c.Word, 340, 166, Beside(i % 4).X, Beside(i % 4).Y);
            // The picture reaches from -26 to 82, just inside the upper edge of the card at 83,
            // and the word goes below it at -47. A lower card would need a smaller picture.
            card["face"].Add(Pic(c.Picture, 0, 28, 108).Floating());
            card["face"]["text"].Get<Label>()!.FontSize = 42;
            card["face"]["text"].Position = new(0, -47);
            return card;
        })];
        var pictures = WithEachQuestion(asked.Select(a => a.Page));
        foreach (var word in part.cardTransList) word["right"].Add(new TellsOn { pictures = pictures });
        return On(Place.Kitchen, Scene(part, [pictures, FewAtOnce.Of(part.cardTransList), .. part.cardTransList]));
    }

    // What Grandma names isn't what the child sees.
    public Node V8()
    {
        static Node Wearing(float x, Pose pose, float size = 1.55f, float y = -640) => InGlasses("grandma", x, pose, size, y);
        // Takes the same x, size and y as the calm state that it follows, so that just pose and
        // face change.
        static Node Surprised(float x, float size = 1.55f, float y = -640) => Wearing(x, Pose.Cheer, size, y).Feels(Feeling.Surprised);
        // Two rabbits lie back to back, and she stands on both.
        static Node OnSlippers(string how, Node who) => AsOne(Pic($"rabbit {how}", -330, -178, 500).Floating(), Pic($"rabbit {how}", -30, -178, 500).Mirrored().Floating(), who);
        (string Word, string Line, Node Page)[] asked =
        [
            ("this", "One warm hat, here on my head!", View(new(Place.Room), 1.6f, 100, 60,
                Until(AsOne(Wearing(-180, Pose.Stand, 1.6f, -760), Friend("black cat", -180, Pose.Sit, .95f, 20)),
                    Surprised(-180, 1.6f, -760), Friend("black cat", -180, Pose.Cheer, .95f, 20).Does(Pose.Jump, 1.9f).Moves(400, -400, 1.9f, .8f)))),
            ("that", "One big cheese, far up in the sky!", View(new(Place.Hills, Mood.Night), 1.1f, 0, 20,
                Pic("🌕", 230, 150, 420).Floating(), Wearing(-600, Pose.UseATelescope), Then(Friend("mouse", 230, Pose.Eat, .55f, 250, "🧀").Feels(Feeling.Yummy).Meant()))),
            ("these", "Two soft slippers, here on my feet!", View(new(Place.Bedroom), 1.8f, 0, 60,
                Until(OnSlippers("sleeps", Wearing(-180, Pose.Stand, 1.05f, -290).Meant()), OnSlippers("lies talking", Surprised(-180, 1.05f, -290).Meant()).Bobs(0, 40, .1f).Bobs(0, 40, .7f)))),
            ("those", "Lots of snowballs, over there on the hill!", View(new(Place.Hills), 1.1f, 0, 20,
                [FarHill(230, 60, 860), .. new[] { -30f, 130, 300, 460 }.Select((x, i) => Until(Friend("🐑", x, Pose.Sleep, .38f, 10 + i % 2 * 24), Friend("🐑", x, Pose.Cheer, .38f, 10 + i % 2 * 24))), Wearing(-600, Pose.PointUp)])),
            ("this", "One fish, here on my own hook!", View(new(Place.River, Mood.Evening), 1.5f, 0, 60,
                Wearing(-480, Pose.Fish), Then(Friend("🐸", 90, Pose.Cheer, .75f, -190).Meant()), Pic("old-boot", 150, -255, 400).Floating())),
            ("those", "Big birds, far up over the houses!", View(new(Place.Street), 1.1f, 0, -20,
                [.. new[] { "👕", "👖", "🧦", "👗" }.Select((what, i) => Until(Pic(what, -190 + i * 170, 230 + i % 2 * 70, 190).Floating().Wobbles(14, .2f).Wobbles(14, 1), Pic(what, -190 + i * 170, 230 + i % 2 * 70, 190).Floating().Moves(-130 + i * 180, 270 + i % 2 * 60, 0, 1.6f))),
                    Then(Friend("grandpa", -100, Pose.Run, .9f, -330).FacingRight().Moves(260, -330, .1f, 1.6f)), Wearing(-620, Pose.Shoulders)])),
            ("that", "One giant is waving, far away on the hill!", View(new(Place.Hills, Mood.Evening), 1.1f, 0, 20,
                FarHill(250, -20, 800), Until(Pic("windmill", 250, 160, 420).Floating(), Pic("windmill", 250, 160, 420).Floating().Wobbles(6, .1f).Wobbles(6, .6f), Pic("💨", -60, 230, 200).Floating()), Wearing(-600, Pose.Wave))),
            ("these", "Three little brushes, here in my arms!", View(new(Place.Garden), 1.7f, 100, 60,
                [Until(Wearing(-180, Pose.Carry, 1.9f, -700), Wearing(-180, Pose.Laugh, 1.9f, -700)),
                    .. SideBySide(3, 290).Select((x, i) => Until(Pic("🦔", -180 + x, -220, 320).Floating(),
                        Pic("🦔", -180 + x, -220, 320).Floating().Bobs(0, 120, .1f + i * .2f).Bobs(0, 80, .8f + i * .2f)))])),
            ("this", "One little bird, here on my nose!", View(new(Place.LivingRoom), 2, 0, 60,
                Wearing(-180, Pose.Stand, 2.5f, -1060).Feels(Feeling.Surprised), Until(Pic("🪰", -180, 20, 260).Floating(), Pic("🪰", -180, 20, 260).Floating().Grows(1.5f, .1f, .4f).Wobbles(30, .5f).Moves(460, 300, 1.9f, .6f)))),
            ("those", "Four little cars, at the end of the street!", View(new(Place.Street, Mood.Evening), 1, 0, 0,
                [.. SideBySide(4, 130).Select(x => Until(Pic("🍑", 260 + x, -190, 120), Pic("🍑", 260 + x, -190, 120).Moves(-400 + x, -190, 0, 4).Turns(-900, 0, 4))), Wearing(-620, Pose.Beckon)])),
        ];
        // Ten questions share four words, "this" alone being right three times, so a card must be
        // back for later questions. An answer has two parts, the word and the name of the place
        // where it is dropped.
        var part = new C6_L04_V8
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Word},picture"))],
        };
        part.dragItems = [.. four.Select(w => new Card { _identifier = w })];
        var views = WithEachQuestion(asked.Select(a => a.Page));
        // The mark has the card's own width and height so that it covers it; both pairs of numbers
        // change together.
        part.dragItemList = [.. four.Select(w => DragCard(w, 330, 154, longest: 5).With(RightMark(330, 154).With(new Passing(), new TellsOn { pictures = views })))];
        // A clear area to drop on, which leaves the pages beneath it visible. It reaches from x
        // -955 to 585, and the cards begin at 611, so a card at home doesn't lie on it. Its name
        // is the second part of the answers above.
        var picture = Group("picture", -185, 0, 1540, 1000, new Shape { Color = Color.Clear });
        PlacesFor(part, picture);
        // The pages come first, then the clear area, then the cards, so that neither of the first
        // two covers a card. The last view, with confetti, is handed over apart from the exercise.
        return WithCounter(
            On(Place.Sea, Scene(part, [views, picture, .. part.dragItemList.Select((card, i) => Home(card, Beside(i).X, Beside(i).Y))])),
            part,
            View(new(Place.Market, Mood.Evening), 1.4f, 0, 40,
                [new Confetti(), Friend("mei", -560, Pose.Hold, 1.4f, -480, "🕶️"), Friend("grandma", -20, Pose.Cheer, 1.6f, -520).Feels(Feeling.Surprised), Pile(590, -390, .95f)]));
    }
}
