/*
 * Builds five scenes of the lesson as trees of nodes: a wall of photos, a talk in a shop, pages
 * with a missing word, a game of opening parcels and a game of giving presents. The first three
 * only hand data to a shared builder. V7 and V8 also fill a part, C4_L06_V7 or C4_L06_V8, whose
 * methods then react to taps and drags while the scene runs. Names tie cards, nodes and answers
 * together, and positions in lists tie questions to rooms, friends and presents, so a change of
 * order in one list has to be followed in the others.
 */
namespace Kestova.Camps;

// What is given is used at once.
public sealed partial class C4_L06
{
    /// <summary>
    /// Height at which a standing friend's feet are put. Heights grow upwards, so the floor is
    /// negative, and whoever hides, flies or is seen from near gets a number of their own instead.
    /// </summary>
    const float Foot = -430;

    /// <summary>
    /// Each entry is a photo, the line that goes with it, and a second photo with the surprise.
    /// Moves names the place to reach and not a distance: the mouse in the cake starts at 260, -250
    /// and goes to 260, 0, so it rises straight up, and another first number would make it slide
    /// sideways. A group from AsOne lies at 0, 0, so there the place and the distance are the same,
    /// as with the parcel that is lifted by 900.
    /// </summary>
    public Node V3() => PhotoWall("mei", Place.Party, Words,
        (View(new(Place.Party), 1.3f, 0, 40, new Confetti(), Birthday(0, Pose.Dance, 1.3f), Friend("pip", -620, Pose.Clap, 1.1f, Foot), Friend("fox", 640, Pose.Dance, 1.1f, Foot)),
            "Surprise! There's a mouse in Panda's cake!", View(new(Place.Party, Mood.Evening), 1.4f, 0, 40,
                Birthday(-560, Pose.Head, 1.2f).FacingRight().Feels(Feeling.Surprised), Friend("mouse", 260, Pose.Cheer, 1, -250).Floating().Meant().Moves(260, 0, .3f, .5f), Pic("🎂", 260, -140, 820), new Confetti())),
        // Only feet can be seen under it.
        (View(new(Place.Garden), 1.4f, -200, 40, Birthday(-520, Pose.Cheer), Friend("mouse", 270, Pose.Walk, 1, -440).FacingRight(), Parcel(0, 270, -330, 760).Floating()),
            "It's Mouse! Mouse is Panda's present!", View(new(Place.Garden, Mood.Evening), 1.4f, -200, 40,
                Birthday(-420, Pose.Clap, 1.25f).FacingRight().Feels(Feeling.Laughs), AsOne(Parcel(0, 360, -330, 760).Floating()).Moves(0, 900, .3f, .8f), Friend("mouse", 360, Pose.Cheer, 1.25f, -440, wears: "🎀"))),
        (View(new(Place.LivingRoom, Mood.Evening), 1.6f, 200, 40, Birthday(-420, Pose.Shout, 1.4f).FacingRight(), Pic("🕯️", 430, 210, 560).Floating(), Pic("🍰", 430, -210, 560), Pic("💨", 60, 190, 300).Floating().Comes(.6f)),
            "Help! Bear blows, and the candle flies away!", View(new(Place.LivingRoom, Mood.Evening), 1.5f, 200, 40,
                Friend("bear", -480, Pose.Shout, 1.3f, -440).FacingRight(), Pic("💨", -60, 60, 430).Floating().Mirrored().Comes(.2f),
                Pic("🍰", 330, -230, 500), Pic("🕯️", 330, 130, 460).Floating().Moves(640, 330, .4f, 1.2f).Turns(40, .4f, 1.2f))),
        (View(new(Place.Street), 1.4f, 0, 40, Friend("pip", -420, Pose.Hold, 1.35f, Foot, "💌"), Birthday(420, Pose.Beg, 1.25f)),
            "Hop! There's a frog in the card!", View(new(Place.Street, Mood.Evening), 1.4f, 0, 40,
                Birthday(-560, Pose.Head, 1.2f).FacingRight().Feels(Feeling.Surprised), Friend("🐸", 280, Pose.Jump, .85f, -260).Floating().Meant().Moves(280, -90, .3f, .4f), Pic("💌", 280, -190, 700).Floating())),
        (View(new(Place.Hills), 1.2f, 0, -60, Pic("🎈", 60, 190, 640).Floating(), Friend("mouse", -40, Pose.PointUp, 1, -420).FacingRight().Feels(Feeling.Surprised).Moves(-40, -330, .4f, 1).Meant(), Birthday(-640, Pose.Point, .9f)),
            "Bye-bye! Mouse is in the sky now.", View(new(Place.Mountains, Mood.Evening), 1.5f, 0, -230,
                Near("cloud", 0, -400, 1700), AsOne(Pic("🎈", 0, -60, 660).Floating(), Friend("mouse", -30, Pose.Cheer, .75f, 90).Floating().Meant().Feels(Feeling.Laughs)).Bobs(0, 60, .3f, .8f),
                Near("cloud", -700, -360, 900), Near("cloud", 700, -360, 900), Friend("🐦", 640, Pose.Fly, .8f, 60))));

    // A present must be quiet. Fox tries them all.
    public Node V5()
    {
        // Keeps the room and the height of the view the same in each shop picture, so that only
        // zoom, sideways shift and contents change from line to line.
        static Node Shop(float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Shop), zoom, x, 40, there);
        // The close look at the whistle calls Friend directly, because at size 1.8 the feet have
        // to go down to -700 and Foot would not do.
        static Node Fox(float x, Pose pose, float size = 1.25f, Sprite? holds = null) => Friend("fox", x, pose, size, Foot, holds);
        static Node Bear(float x, Pose pose, float size = 1.2f) => Friend("bear", x, pose, size, Foot);
        // The fox holds this in two pictures, and one constant keeps the whistle the same colour
        // in both.
        const string whistle = "whistle #FFB02E";
        // The first picture stands alone, before anybody speaks; after it each line brings its
        // speaker with a mood, the words and its own picture. Distance is told by size: when the
        // fox has flown off, he is .36 and his balloon 170, while the bear on the ground is 1.4.
        // The three wobbles of the shelf start at .2, .7 and 1.2, half a beat apart, like blows on
        // the drum.
        return TalkInPictures(
            Shop(1.3f, 0, Pic("shelf of cups", 60, -190, 700).Floating().Turned(20), Fox(-560, Pose.Shrug).Feels(Feeling.Shy), Bear(640, Pose.Head).Feels(Feeling.Surprised)),
            ("fox happy", "Good morning! I need a present for Panda.", Shop(1.2f, 0, Fox(-480, Pose.Wave), Bear(480, Pose.Clap), Pic("shop counter", 480, -280, 680).Floating())),
            ("bear happy", "Here is a big drum. Panda likes music!", Shop(1.5f, 200, Bear(-460, Pose.Point, 1.3f), Pic("🥁", 330, -110, 760))),
            ("fox happy", "It's too loud!", Shop(1.4f, -200, Fox(-300, Pose.Drum, 1.3f), Pic("shelf of cups", 420, 160, 760).Floating().Wobbles(7, .2f).Wobbles(7, .7f).Wobbles(7, 1.2f), Pic("💥", -30, 200, 230).Floating().Comes(.4f))),
            ("bear happy", "Then take this balloon. It's very quiet.", Shop(1.6f, 0, Bear(-260, Pose.Point, 1.35f), Pic("🎈", 330, 60, 640).Floating().Wobbles(5, .5f))),
            ("fox scared", "Help! Where is it going?", View(new(Place.Street), 1.3f, 0, -120, Pic("🎈", 130, 270, 480).Floating(),
                Fox(0, Pose.PointUp, .95f).FacingRight().Feels(Feeling.Scared).Moves(0, -310, .1f, 1).Trembles(1.2f).Meant(), Bear(-620, Pose.Head, 1))),
            ("bear worried", "Come down! Do you want something small?",
                View(new(Place.Street), 1.5f, 200, 40, Bear(-60, Pose.Shout, 1.4f).Looks(0, -8), Pic("🎈", 508, 195, 170).Floating(), Friend("fox", 470, Pose.PointUp, .36f, -90).Floating().Feels(Feeling.Scared))),
            ("fox happy", "Oh, a tiny whistle! Is it quiet?", Shop(1.9f, -200, Friend("fox", 0, Pose.Hold, 1.8f, -700, whistle).Feels(Feeling.Happy))),
            ("bear sad", "Hm. Happy birthday to you all!", Shop(1.4f, 200, Fox(-400, Pose.Dance, 1.25f, whistle), Pic("🎶", -40, 330, 260).Floating().Comes(.3f), Bear(420, Pose.Ears, 1.25f).Feels(Feeling.Sad))));
    }

    // A word is read, and the party goes on.
    public Node V6()
    {
        // The candle page needs the cake twice, in its question and in its answer. Each call
        // builds new nodes at the same place, so the two pictures share none and the cake does not
        // jump between them. Table, cake and candle all have 60 as their middle and have to move
        // together.
        Node Cake() => AsOne(Table(60, Foot, 620, 200, "#FF9CC0"), Pic("cake", 60, -50, 400).Floating());
        // Each page gives a sentence with the wanted word in brackets, two other words to choose
        // from, the reply, the room and zoom, the picture for the question as one piece, and last
        // the pieces for the answer. The bracketed word must not be among the other two. Friends
        // keep their place from the first picture to the second where they can, so that only the
        // news seems to move. Of the three balloons over the cake the middle one hangs 60 lower,
        // at 250, 190, 250, because i % 2 is 1 for it alone.
        return AskOnPages(Place.Garden, "rabbit",
            ToRead("Listen! Something is moving in the [present].", "candle, card", "This present says meow!", new(Place.Garden), 1.4f, AsOne(Birthday(-620, Pose.Listen, 1.1f), Parcel(1, -60, Foot, 600)),
                Birthday(-620, Pose.Cheer, 1.1f), Friend("🐈", -60, Pose.Jump, 1.2f, -90).Floating().Meant(), Parcel(1, -60, Foot, 420)),
            ToRead("Up, up, up! Mouse has got a big [balloon].", "birthday, present", "Hold it, or the balloon will fly to the moon.",
                new(Place.Hills, Mood.Night), 1.4f, AsOne(Friend("mouse", -360, Pose.PointUp, 1.2f, Foot), Pic("🎈", -200, 170, 300).Floating()),
                Pic("🌕", 120, 250, 460).Floating(), Friend("mouse", -300, Pose.PointUp, .9f, Foot).FacingRight().Moves(-60, -90, .1f, 1.6f).Feels(Feeling.Surprised).Meant(), Pic("🎈", -200, 170, 300).Floating().Moves(30, 380, .1f, 1.6f)),
            ToRead("Here's the cake. But where's the [candle]?", "card, balloon", "Don't blow yet! The candle is for later.", new(Place.LivingRoom, Mood.Evening), 1.4f, AsOne(Friend("fox", -540, Pose.Stand, 1.2f, Foot), Cake()),
                Cake(), Pic("🕯️", 60, 230, 260).Floating().Comes(.1f), Friend("fox", -540, Pose.Shout, 1.2f, Foot).FacingRight(), Friend("mouse", -190, Pose.Refuse, .6f, -230).Floating().Comes(.4f).Meant()),
            ToRead("So many balloons! Is it Panda's [birthday]?", "candle, balloon", "Panda's birthday is the best day of the year.", new(Place.Party), 1.4f, AsOne(Friend("panda", -260, Pose.Think, 1.25f, Foot),
                AsOne([.. SideBySide(3, 190).Select((x, i) => Pic("🎈", 180 + x, 250 - i % 2 * 60, 260).Floating()), Pic("🎂", 180, -190, 460), Pic("🐼", 180, -205, 130).Floating()])),
                new Confetti(), Birthday(-260, Pose.Dance, 1.25f), Friend("pip", -680, Pose.Cheer, .95f, Foot), Friend("bear", 220, Pose.Drum, .95f, Foot)),
            ToRead("A letter for me! Is it a [card]?", "present, birthday", "The card says: you are my friend.", new(Place.Garden), 1.4f, AsOne(Birthday(-600, Pose.Ask, 1.1f), Pic("💌", -20, -60, 560).Floating()),
                Birthday(-600, Pose.Clap, 1.1f), Scenic.Box(-20, 0, 620, 560, 24, "#FFFBF0", "#FFE3EC"), Text("You are my friend.", 92, -20, 60, 560, 300, Color.Red, weight: 800), Pic("❤️", -20, -170, 190).Floating().Comes(.3f)));
    }

    // Each parcel has its word on a label, scissors open it, and Panda tries everything at once.
    public Node V7()
    {
        (string Name, string Line, string Reply, Func<Node> Tried)[] parcels =
        [
            ("ball", "Fox gives me something round.", "A ball! Let's play!", () => Birthday(-680, Pose.Hold, holds: "⚽")),
            ("hat", "I can wear it on my head.", "A hat! Do I look nice?", () => Friend("panda", -680, Pose.Wave, 1.2f, Foot, wears: "🎩")),
            ("candle", "It's for my cake. I can blow it out.", "A candle! One, two, three, blow!", () => Birthday(-680, Pose.Hold, holds: "🕯️").Feels(Feeling.Happy)),
            ("book", "I can read it in bed.", "A book about bears!", () => Birthday(-680, Pose.Read)),
            ("whistle", "It's very small and very loud!", "A whistle! Peep, peep!", () => AsOne(Birthday(-680, Pose.Dance, holds: "whistle #FFB02E"), Pic("🎶", -420, 370, 200).Floating().Comes(.3f))),
        ];
        // Used for the text and for the voice, so that what is read and what is heard cannot
        // differ. C4_L06_V7.EndTutorial narrates it before the questions start.
        const string opening = "So many parcels! Read the words and open them with me.";
        var part = new C4_L06_V7 { initStr = opening, initAudio = Spoken(opening, "panda"), cursorTexture = "✂️", opened = "open parcel" };
        // The identifier is the key for everything that follows: after a right tap C4_L06_V7 looks
        // for the answer of that name with First, which throws if there is none. Cards, parcels
        // and answers are all made from the same array, so their names and their order agree.
        part.cards = [.. parcels.Select(p => new Card { _identifier = p.Name, _rightdescription = p.Reply, _rightaudio = Spoken(p.Reply, "panda") })];
        part.cardTransList = [.. parcels.Select((p, i) =>
        {
            // One size for the touch area, the mark and the picture. The parcels lie 450 apart,
            // which leaves 10 between neighbours; a larger size would make their touch areas
            // overlap.
            const float size = 440;
            // The child has to be called "parcel" and have its picture below it, because C4_L06_V7
            // finds it by that name to swap closed for open. Without it the parcel would stay as
            // it is, with no error. The colour is papers[i], so papers needs an entry for each
            // parcel.
            return Group(p.Name, 0, -150, size, size, new Shape { Color = Color.Clear }, RightMark(size, size),
                Group("parcel", 0, 0, size, size, Pic(Dyed("🎁", papers[i]), 0, 0, size).Floating(), Panel("label", 0, -80, 400, 140, Color.White, Text(p.Name, 96, 0, 0, 380, 130, weight: 800))), WrongSign(170));
        })];
        // Made before the answers, since each of them points to this very node, and the same node
        // goes into the scene below.
        Node panda = Birthday(-680, Pose.Clap);
        // Hidden until the parcel of that name is opened; C4_L06_V7 hides all of them before it
        // shows the next. Tried is called here, once for each parcel.
        part.answer_list = [.. parcels.Select(p => Later(Named(p.Name, AsOne(new Instead { of = panda }, p.Tried()))))];
        // Asks for hat, book, ball, candle and whistle, so the loud one comes last. This order is
        // tied to the list "now" below: the third question wants parcel 0, and its entry "4,0,2"
        // has a 0 in it.
        part.problems = [.. new[] { 1, 3, 0, 2, 4 }.Select(i => "panda".Asks(parcels[i].Line, parcels[i].Name))];
        // Each entry of "now" holds the numbers of the parcels for one question and must contain
        // the right one, or the question could not be answered. With from -190 and step 450 the
        // three places are -190, 260 and 710, clear of Panda at -680.
        return On(Place.LivingRoom, Scene(part,
            // Three of them lie before Panda.
            View(new(Place.LivingRoom) { Without = Furnishing.All }, 1.3f, 0, 40), panda, AsOne(new AFewAtATime { things = part.cardTransList, from = -190, step = 450, now = ["0,1,3", "3,2,4", "4,0,2", "1,4,2", "3,0,4"] }),
            AsOne(part.cardTransList), AsOne(part.answer_list)));
    }

    /// <summary>
    /// First three presents are tapped and Panda uses them, then seven are dragged to friends.
    /// Questions, there, rooms and the presents' "now" each have ten entries and are read by the
    /// same index, so a question is added or moved in all four at once.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] gifts =
        [
            ("cake", "🎂"),
            ("candle", PictureOf("candle")),
            ("balloon", PictureOf("balloon")),
            ("card", PictureOf("card")),
            ("ball", "⚽"),
            ("book", "📖"),
            ("hat", "🎩"),
        ];
        (string Who, float Size)[] friends = [("bear", 1.22f), ("mouse", 1.5f), ("fox", 1.25f), ("rabbit", 1.25f), ("panda", 1.25f)];
        // The friends stand at -side and side, and their hands use from -side with step 2 * side,
        // which is -550 and 550 again. Both read this one number, so a present always meets the
        // hands of the friend who is drawn there.
        const float side = 550;
        (string Line, string Answer)[] questions =
        [
            ("You can eat it, and it's for the birthday boy. Tap it!", "cake"),
            ("Blow it out! What is it?", "candle"),
            ("Let it go, and it flies up to the sky. What is it?", "balloon"),
            ("Now the presents are for our friends. Give the ball to Fox.", "ball,fox"),
            ("The book is for Bear.", "book,bear"),
            ("This card is for you, Rabbit! Give it to her.", "card,rabbit"),
            ("Mouse wants the balloon.", "balloon,mouse"),
            ("Give me the hat, please.", "hat,panda"),
            ("The candle is for me, too.", "candle,panda"),
            ("And the cake? It's for the birthday boy. That's me!", "cake,panda"),
        ];
        var part = new C4_L06_V8 { dragMode = ITemDragDropMode.Return };
        part.dragItems = [.. gifts.Select(g => new Card { _identifier = g.Name })];
        // Made in the order of gifts, because the numbers further down, such as "4,0,5" for ball,
        // cake and book, count places in this list.
        part.dragItemList = [.. gifts.Select(g => Taker(g.Name, g.Picture, 260, RightMark(260, 260), WrongSign(150)))];
        // Whoever is touched takes it into the hands.
        PlacesFor(part, [.. friends.Select(f => Group(f.Who, 0, -60, 200, 200, Group("reach", 0, 120, 640, 620, new Shape { Color = Color.Clear })))]);
        // An answer with one name is tapped, and one like "ball,fox" is a present and its taker.
        // C4_L06_V8 takes questions 0 to 2 as tapped and compares the whole answer with the card's
        // name, so just the first three may have a single name.
        part.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        // They are tied to his back.
        static IEnumerable<Node> Balloons(float x, float y, float size) => Enumerable.Range(0, 10).Select(i =>
        {
            // Rows of four, four and two: i % 4 is the column and i / 4, a division of whole
            // numbers, the row. Each row is half a size higher and a fifth further right. For x
            // 860, y 330 and size 92, balloon 5 is in column 1 of row 1, at about 850, 376.
            var at = new Vector2(x + (i % 4 - 1.5f) * size * .62f + i / 4 * size * .2f, y + i / 4 * size * .5f);
            // The groups lie at 0, 0, so the numbers inside are those of the parent. All cords end
            // at the same point, 1.7 sizes below y: for 290 and 130 that is 69, about where the
            // flying Panda is.
            return Group($"balloon {i}", 0, 0, 0, 0,
                Scenic.Cord(Color.White, 4, at - new Vector2(0, size * .42f), new(x, y - size * 1.7f)),
                Pic(i % 3 == 0 ? "🎈" : i % 3 == 1 ? "blue balloon" : "yellow balloon", at.X, at.Y, size));
        });
        // Panda uses the first three at once.
        Node[] waits = [.. new[] { Pose.Clap, Pose.Think, Pose.Cheer }.Select(pose => Birthday(0, pose, 1.3f, -400))];
        // In the order of the first three questions and of the first three gifts: cake, candle,
        // balloon. Another order would let Panda eat the candle.
        Node[][] does =
        [
            [Birthday(0, Pose.Eat, 1.3f, -400, "🍰").Feels(Feeling.Yummy)],
            [Birthday(0, Pose.Shout, 1.3f, -400).FacingRight(), Pic("💨", 330, 130, 330).Floating(), Friend("mouse", 720, Pose.Fall, 1, -330)],
            [Birthday(0, Pose.PointUp, 1.3f, -400).Feels(Feeling.Surprised), Pic("🎈", 330, 0, 330).Floating().Moves(430, 760, .2f, 1.6f)],
        ];
        // Kept as an array because it is read twice, by the loop below and by the views of the
        // questions. A lazy sequence would build new nodes each time, and the ones that come alive
        // would not be the ones in the view.
        Node[] used = [.. waits.Zip(does, (panda, then) => Later(AsOne([new Instead { of = panda }, .. then])))];
        // Zip stops at the shorter list, so only the first three presents get this.
        foreach (var (gift, then) in part.dragItemList.Zip(used)) gift["right"].Add(new ComesAlive { Does = then, Stays = false });
        // Two friends are there for each of the others. Who is to get something holds out the hands.
        string[] there = ["4", "4", "4", "2,3", "1,0", "3,0", "2,1", "4,3", "0,4", "4,2"];
        // One for each question, by its number.
        Backdrop[] rooms =
        [
            new(Place.Party), new(Place.Party, Mood.Evening), new(Place.Garden), new(Place.Garden), new(Place.LivingRoom),
            new(Place.Party), new(Place.Hills), new(Place.LivingRoom, Mood.Evening), new(Place.Garden, Mood.Evening), new(Place.Party),
        ];
        // Numbers in "there" count places in friends: for "ball,fox" the entry "2,3" puts Fox left
        // and Rabbit right, and Fox begs since the answer ends with ",fox". Whoever is to get the
        // present must be one of the two. The pattern with var matches each time and is there to
        // give the friend a short name.
        Node Two(int question) => AsOne(there[question].Split(',').Select((number, i) => friends[int.Parse(number)] is var f
            ? Friend(f.Who, i == 0 ? -side : side, questions[question].Answer.EndsWith("," + f.Who) ? Pose.Beg : Pose.Stand, f.Size, -400, wears: f.Who == "panda" ? "paper-crown" : null) : AsOne()));
        // Reads the places from the part, so PlacesFor has to have run. Each present and each
        // place gets a wrapper, and the wrappers are what is laid out for a question.
        Node[] homes = [.. part.dragItemList.Select(g => Group("home", 0, -225, 260, 260, g))], hands = [.. part.slotItemList.Select(slot => AsOne(slot))];
        // The first three views hold the waiting Panda and what he does, the others two friends,
        // and the sideways shift goes through -200, 0 and 200. Each entry for the presents has to
        // contain the one asked for: question 3 wants the ball, number 4, and has "4,5,2". On the
        // last page balloons and Panda are in one group, so they rise together and the cords stay
        // at his hands.
        return On(Place.Party, WithCounter(Scene(part,
            WithEachQuestion(questions.Select((_, i) => View(rooms[i], 1.3f, i % 3 * 200 - 200, 40, i < 3 ? [waits[i], used[i]] : [Two(i)]))),
            Group("balloons", 0, 0, 0, 0, Balloons(860, 330, 92).Select((b, i) => b.With(i + 1))),
            Scenic.Box(0, -435, 1960, 310, 30, "#FF9CC0", "#E86F9C"),
            AsOne(new AFewAtATime { things = hands, from = -side, step = 2 * side, now = there }),
            AsOne(new AFewAtATime { things = homes, from = -270, step = 270, now = ["4,0,5", "1,6,5", "3,2,4", "4,5,2", "6,5,3", "2,6,3", "6,2,1", "0,6,1", "1,0,3", "3,4,0"] }),
            Group("hands", 0, 0, 0, 0, hands),
            Group("presents", 0, 0, 0, 0, homes)), part,
            Page(Place.Party,
                new Confetti(),
                Friend("bear", -720, Pose.Wave, .9f),
                Friend("mouse", -420, Pose.Jump, 1.1f),
                Friend("fox", 420, Pose.PointUp, .9f).Feels(Feeling.Surprised),
                Friend("rabbit", 720, Pose.Wave, .9f),
                Group("panda flies", 0, 0, 0, 0,
                [
                    .. Balloons(0, 290, 130),
                    Friend("panda", 0, Pose.Wave, .62f, wears: "paper-crown"),
                ]).Moves(0, 950, 2.4f, 4.5f))))
            .Ends("panda", "So many balloons! Thank you … and goodbye!");
    }
}
