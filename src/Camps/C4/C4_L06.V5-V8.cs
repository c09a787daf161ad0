/*
 * Builds activities V5 to V8 of the birthday lesson: a talk in pictures, pages with a word to
 * read, a quiz with parcels and a quiz about tapping and giving. V5 and V6 only describe pages and
 * hand them to one call that plays them. V7 and V8 create a part object, fill its cards, pictures
 * and problems, and then give the same nodes to Scene, so the lists must be filled first. A name
 * string ties a question to its object and its result page, while index strings choose what stands
 * on the stage. V8 takes its result pages from InUse, which keeps them in question order.
 */
namespace Kestova.Camps;

// What is given is used at once.
public sealed partial class C4_L06
{
    // A present must be quiet. Fox tries them all.
    public Node V5()
    {
        // The foot height is fixed at NearFeet here, so a page that needs a friend higher or lower
        // calls Friend itself, as the whistle page does with -740.
        static Node Fox(float x, Pose pose, float size = 1.25f, Sprite? holds = null) => Friend("fox", x, pose, size, NearFeet, holds);
        static Node Bear(float x, Pose pose, float size = 1.2f, Sprite? holds = null) => Friend("bear", x, pose, size, NearFeet, holds);
        // Positions are middles, so the front reaches up to -390 + 150 = -240, and the top board,
        // 46 high around -235, reaches down to -258. They overlap by 18, which leaves no gap; move
        // or resize both together. The board is also 30 wider on each side.
        static Node Counter(float x) => AsOne(Box(x, -390, 760, 300, 20, "#E2AE7B", "#B57A49"), Box(x, -235, 820, 46, 16, "#F6D3A4", "#D9A06B"));
        const string whistle = "whistle";
        // The first view has no speaker and no line; each later page gives speaker with mood, line
        // and picture, in the order they are spoken. On the loud page the four things on the shelf
        // lie at -285, -95, 95 and 285 from its middle. MathF.Abs(x) / 900 is added to the third
        // number of Bobs, giving about .31 for the inner two and .52 for the outer two, so both
        // sides stay alike and the outer ones lag behind.
        return TalkInPictures(
            View(Place.Shop, Mood.Night, 1.3f, Pic("shelf of cups", 60, -190, 760).Floating().Turned(20), Fox(-560, Pose.Shrug).Feels(Feeling.Shy), Bear(640, Pose.Head).Feels(Feeling.Surprised)),
            ("fox happy", "Good morning! I need a present for Panda.", View(Place.Shop, Mood.Day, 1.2f, Fox(-480, Pose.Wave, 1.3f), Bear(480, Pose.Clap, 1.3f), Counter(500))),
            ("bear happy", "Here is a big drum. Panda likes music!",
                View(Place.Shop, 1.6f, 300, Bear(-330, Pose.Point, 1.5f), Counter(60), Box(0, -500, 1980, 520, 0, "#E2AE7B", "#B57A49"),
                    Box(0, -240, 1980, 46, 0, "#F6D3A4", "#D9A06B"), Pic("scenery/drum", 360, -20, 560).Floating())),
            ("fox happy", "It's too loud!", View(Place.Shop, 1.4f, -200, [Fox(-330, Pose.Drum, 1.5f),
                .. new Sprite[] { "tea", "🧸", "☕", "🪆" }.Zip(SideBySide(4, 190),
                    (thing, x) => Pic(thing, 440 + x, 170, 190).Bobs(0, 90, .2f + MathF.Abs(x) / 900).Bobs(0, 90, 1 + MathF.Abs(x) / 900)),
                Plank(440, 65, 820, 34), Pic("💥", -40, 250, 260).Comes(.4f)])),
            ("bear happy", "Then take this balloon. It's very quiet.", View(Place.Shop, Mood.Evening, 1.9f, 0, 40, Bear(-130, Pose.Explain, 1.9f).Feels(Feeling.Happy), Pic(Balloon, 480, 60, 620).Wobbles(5, .5f))),
            ("fox scared", "Help! Where is it going?", View(Place.Street, Mood.Evening, 1.3f, 0, -160, Pic(Balloon, 130, 310, 460),
                Fox(20, Pose.PointUp, 1.15f).FacingRight().Feels(Feeling.Scared).Moves(20, -310, .1f, 1).Trembles(1.2f).Meant(), Bear(-640, Pose.Head, 1))),
            ("bear worried", "Come down! Do you want something small?", View(Place.Street, Mood.Evening, 1.5f, 200, -120,
                Friend("bear", -330, Pose.PointUp, 1.9f, -760).Looks(8, -8), Pic(Balloon, 508, 275, 240), Friend("fox", 460, Pose.PointUp, .55f, -90).Floating().Feels(Feeling.Scared).Meant())),
            ("fox happy", "Oh, a tiny whistle! Is it quiet?", View(Place.Shop, Mood.Night, 1.9f, -200, 40, Friend("fox", 0, Pose.Beg, 1.9f, -740).Feels(Feeling.Happy).Looks(0, 8), Pic(whistle, 0, -130, 210))),
            ("bear sad", "No, it isn't! Oh, poor Panda!",
                View(Place.Shop, Mood.Night, 1.4f, 200, Fox(-400, Pose.Dance, 1.35f, whistle), Pic("🎶", -40, 330, 260).Comes(.3f), Pic("🎵", 90, 130, 200).Comes(.6f),
                    Bear(460, Pose.Ears, 1.35f).Feels(Feeling.Sad))));
    }

    // A word is read, and the party goes on.
    public Node V6()
    {
        // Only the last page uses it: x + 290 = 60 is the shared middle of the big card, its text
        // and the heart. Change it here and all three move together. The text is 600 wide on a
        // card of 660, which leaves 30 at each side.
        const float x = -230;
        // Where it stands in a list matters, because later nodes cover earlier ones. It comes last
        // in the candle page's first picture, so it darkens Panda and the cake as well as the
        // room.
        static Node Dark() => Box(0, 0, 1980, 1140, 0, "#0D0838B0", "#140D4AA8");
        // The word in brackets is the one to find, and the next string holds the two wrong
        // choices, so the right word must not be repeated there. The reply follows, and <by=panda>
        // gives it to Panda instead of the rabbit. The picture before the answer is a single
        // argument, hence AsOne; the nodes after it make the picture for the reply. The balloon's
        // moves follow each other without a gap: 0 to .3, .3 to .5, .5 to .9, and it shrinks
        // during the last one.
        return AskOnPages(Place.Garden, "rabbit",
            ToRead("Listen! Somebody is hiding in the [present].", "candle, card", "This present says meow!", new(Place.Garden, Mood.Evening), 1.4f,
                AsOne(Birthday(-640, Pose.Listen, 1.2f), Pic(Card, -260, -280, 270), Parcel("#3F8BE0", 50, NearFeet, 380), Pic(Candle, 350, -260, 330)),
                Birthday(-640, Pose.Cheer, 1.2f).Feels(Feeling.Surprised), Friend("🐈", 30, Pose.Jump, 1.3f, -60).Floating().Meant(), Pic("open parcel #3F8BE0", 30, -190, 560)),
            ToRead("It wants to fly away! Hold on to your [balloon], Mouse!", "candle, present", "Pfff! Now the balloon is a hat.", new(Place.Hills, Mood.Evening), 1.4f,
                AsOne(Pic("windmill", 130, -20, 820), Friend("mouse", -480, Pose.PointUp, 1.4f, NearFeet), Pic(Balloon, -300, 230, 340), Pic(Present, -200, -310, 260), Pic(Candle, 400, -300, 290)),
                Pic("windmill", 130, -20, 820), Friend("mouse", -480, Pose.Cheer, 1.4f, NearFeet).Feels(Feeling.Surprised), Pic("💨", 60, 330, 200).Comes(.2f).Leaves(.9f),
                Pic(Balloon, -300, 230, 340).Moves(330, 330, 0, .3f).Moves(60, 60, .3f, .2f).Moves(-480, 232, .5f, .4f).Grows(.7f, .5f, .4f).Turns(540, 0, .9f)),
            ToRead("It's so dark! Where's the [candle]?", "card, balloon", "<by=panda>Now I can see my cake. Mmm!", new(Place.Party, Mood.Night), 1.4f,
                AsOne(Birthday(-600, Pose.Ask, 1.3f), Pic("cake", 60, -170, 620).Floating(), Dark()),
                AsOne(Box(0, 0, 1980, 1140, 0, "#120B4888"), Pic("soft light", 60, 150, 2000).Lit("#FFC060"), Birthday(-600, Pose.Clap, 1.3f), Cake(60, NearFeet, 620))),
            ToRead("So many balloons! Is it Panda's [birthday]?", "candle, balloon", "Surprise! Happy birthday, Panda!", new(Place.LivingRoom), 1.4f,
                AsOne(Friend("panda", -600, Pose.Think, 1.3f, NearFeet),
                    AsOne(new[] { Balloon, "blue balloon", "yellow balloon" }.Zip(SideBySide(3, 220), (balloon, at) => Pic(balloon, 60 + at, 130 - MathF.Abs(at) * .3f, 330))),
                    Furniture("sofa", 60, NearFeet, 2)),
                new Confetti(), Birthday(-600, Pose.Head, 1.3f).Feels(Feeling.Surprised), AsOne(new[] { "pip", "fox", "rabbit" }.Zip(SideBySide(3, 230), (who, at) => Friend(who, 60 + at, Pose.Cheer, 1.05f, -290))), Furniture("sofa", 60, NearFeet, 2)),
            ToRead("<by=panda>A letter for me! Is it a [card]?", "present, balloon", "The card says: you are my friend.", new(Place.Street, Mood.Snow), 1.4f,
                AsOne(Birthday(-600, Pose.Ask, 1.25f), Friend("🐦", 60, Pose.Fly, 1.1f, 90), Pic(Present, -270, -280, 290), Pic(Card, 60, -270, 290), Pic(Balloon, 340, -210, 330)),
                Birthday(-600, Pose.Promise, 1.25f), Friend("🐦", 60, Pose.Cheer, .8f, 270), Box(x + 290, -10, 660, 560, 24, "#FFFBF0", "#FFE3EC"),
                Text("You are my friend.", 96, x + 290, 60, 600, 300, Color.Red, weight: 800), Pic("❤️", x + 290, -180, 190).Comes(.3f)));
    }

    // Each parcel has its word on a label, scissors open it, and Panda tries everything at once.
    public Node V7()
    {
        (string Name, string Line, string Reply, Node Holds, Node Tries)[] parcels =
        [
            ("ball", "It's round, and it's from Fox.", "A ball! Let's play!", Birthday(-680, Pose.Hold, holds: "⚽"),
                View(Place.Garden, 1.4f, 0, 40, Friend("fox", -480, Pose.Jump, 1.3f, NearFeet), Birthday(400, Pose.Kick, 1.5f))),
            ("hat", "I can wear it on my head.", "A hat! Do I look nice?", Birthday(-680, Pose.Shrug),
                View(Place.Party, Mood.Evening, 1.8f, 200, 40, Friend("panda", -130, Pose.Shrug, 1.8f, -700), Pic("🎩", -130, 270, 660), Friend("mouse", 620, Pose.Laugh, 1.4f, NearFeet))),
            ("candle", "It's for my cake. I can blow it out.", "A candle! One, two, three, blow!", Birthday(-680, Pose.Hold, holds: Candle).Feels(Feeling.Happy),
                ByCandle(1.4f, 0, -40, 0, Cake(-40, -470, 620), Blows("panda", -600, 1.3f), Blows("fox", 560, 1.35f), Wind(-330, 110, 220).Comes(.2f), Wind(260, 110, 220).Mirrored().Comes(.5f))),
            ("book", "I can read it in bed.", "A book about bears!", Birthday(-680, Pose.Read),
                View(Place.Bedroom, Mood.Night, 1.6f, -200, 40, Pic("soft light", 0, 60, 1700), Friend("bear", 330, Pose.Ask, 1.6f, -470).Feels(Feeling.Happy), Birthday(-190, Pose.Read, 1.6f, -470))),
            ("whistle", "It's very small and very loud!", "A whistle! Peep, peep!", Birthday(-680, Pose.Hold, holds: "whistle"),
                View(Place.Hills, Mood.Night, 1.4f, 0, 40, Friend("fox", -700, Pose.Ears, 1.2f, NearFeet, wears: "nightcap").Feels(Feeling.Tired),
                    Birthday(100, Pose.Dance, 1.35f, -450, "whistle"), Pic("🎶", 380, 330, 240).Comes(.3f),
                    Friend("owl", 680, Pose.Ears, 1.2f, NearFeet, wears: "nightcap").Feels(Feeling.Tired))),
        ];
        // Text and sound are both made from this one constant, so what is read and what is heard
        // can't drift apart.
        const string opening = "So many parcels! Read the words and open them with me.";
        var part = new C4_L06_V7 { initStr = opening, initAudio = Spoken(opening, "panda"), cursorTexture = "✂️" };
        // Cards, parcel pictures and answers are all made from parcels in its own order, and the
        // index strings further down count in that order too. Moving a parcel means changing those
        // strings, the question order and perhaps its paper.
        part.cards = [.. parcels.Select(p => new Card { _identifier = p.Name, _rightdescription = p.Reply, _rightaudio = Spoken(p.Reply, "panda") })];
        // papers is read with the plain index, so it needs at least one entry for each parcel; the
        // five here use 0 to 4.
        part.cardTransList = [.. parcels.Select((p, i) =>
        {
            // One size serves the outer group, the right mark and the parcel, so they cover each
            // other exactly. The label is 400 wide and stays 20 inside each edge.
            const float size = 440;
            // The outer group bears the word that the card and the problem also use. The clear
            // shape fills the square without being seen. Parcel and label share a child group of
            // their own, and the two marks stay outside it, so whatever is done to "parcel"
            // doesn't touch them.
            return Group(p.Name, 0, -150, size, size, new Shape { Color = Color.Clear }, RightMark(size, size),
                Group("parcel", 0, 0, size, size, Pic($"parcel {papers[i]}", 0, 0, size).Floating(), Panel("label", 0, -80, 400, 140, Color.White, Text(p.Name, 96, 0, 0, 380, 130, weight: 800))), WrongSign(170));
        })];
        // This must be a single object: the scene shows it, and every answer's Instead points to
        // it. A second Birthday with the same values would not be the one on the stage.
        Node panda = Birthday(-680, Pose.Clap);
        // What he does with it has the stage to itself for a moment.
        part.answer_list = [.. parcels.Select(p => Later(Named(p.Name, AsOne(new Instead { of = panda }, p.Holds, p.Tries.Leaves(2.6f)))))];
        // The answers come after the parcels in the scene and so lie over them. Without this they
        // could catch taps meant for a parcel.
        foreach (var answer in part.answer_list) answer.Touchable = false;
        // The questions have an order of their own: hat, book, ball, candle, whistle. Line and
        // answer are read from the same parcel, so they can't be mixed up.
        part.problems = [.. new[] { 1, 3, 0, 2, 4 }.Select(i => "panda".Asks(parcels[i].Line, parcels[i].Name))];
        // These follow the questions and not the parcels: the first is the party for the hat, the
        // second the bedroom for the book. Change the order of the problems and these must change
        // with it.
        Backdrop[] rooms = [new(Place.Party, Mood.Evening), new(Place.Bedroom, Mood.Night), new(Place.Garden), new(Place.Kitchen, Mood.Evening), new(Place.Hills, Mood.Night)];
        // Each string in now belongs to one question and must contain the parcel it asks for. The
        // first question wants the hat, index 1, and "0,1,3" shows ball, hat and book at -190, 260
        // and 710. Starting at -190 keeps them to the right of Panda at -680.
        return On(Place.LivingRoom, Scene(part,
            // Three of them lie before Panda.
            WithEachQuestion(rooms.Select(room => View(room, 1.3f, 0, 40))), panda, AsOne(new AFewAtATime { things = part.cardTransList, from = -190, step = 450, now = ["0,1,3", "3,2,4", "4,0,2", "1,4,2", "3,0,4"] }),
            AsOne(part.cardTransList), AsOne(part.answer_list)));
    }

    // Whoever gets a present does something with it.
    static Node[] InUse() =>
    [
        View(Place.Party, Mood.Evening, 1.6f, 0, 40, Birthday(-420, Pose.Eat, 1.5f, -560, "🍰").Feels(Feeling.Yummy), Friend("mouse", 280, Pose.Eat, 1, 40, "🍰").Floating().Meant(), Pic("🎂", 280, -190, 700)),
        // A dragon is no help with a candle.
        ByCandle(1.5f, -200, -480, 0, Cake(-520, -460, 560), Friend("🐉", 220, Pose.Cheer, 1.7f, NearFeet), Birthday(740, Pose.Head, 1.05f).Feels(Feeling.Surprised)),
        View(Place.Hills, Mood.Evening, 1.4f, 0, -160, Pic(Balloon, 150, 260, 430), Birthday(0, Pose.PointUp, 1.05f, -360).FacingRight().Meant().Feels(Feeling.Surprised).Bobs(0, 60, .2f, .7f), Friend("fox", -620, Pose.PointUp, 1, NearFeet)),
        View(Place.Park, 1.4f, 100, 40, Friend("fox", 380, Pose.Kick, 1.5f, NearFeet), Friend("rabbit", -480, Pose.Jump, 1.3f, NearFeet).Feels(Feeling.Scared)),
        View(Place.Bedroom, Mood.Night, 1.6f, -200, 40, Pic("soft light", 0, 60, 1700), Friend("bear", 60, Pose.Read, 1.6f, -470), Friend("mouse", -440, Pose.Sit, 1, -410).Feels(Feeling.Happy), Friend("pip", 540, Pose.Listen, 1.25f, NearFeet)),
        View(Place.Garden, Mood.Evening, 1.6f, 200, 40, Friend("rabbit", -300, Pose.Promise, 1.6f, -480).Feels(Feeling.Happy), Pic(Card, 330, -140, 580).Floating(), Friend("🐸", 330, Pose.Cheer, .7f, 70).Floating().Meant().Comes(.3f)),
        View(Place.Hills, Mood.Night, 1.4f, -100, -160, Pic("🌕", 130, 90, 900), AsOne(Pic(Balloon, 170, 250, 420), Friend("mouse", 90, Pose.PointUp, 1.3f, -300).Meant().Feels(Feeling.Laughs)).Bobs(0, 60, .2f, .7f)),
        View(Place.LivingRoom, Mood.Evening, 1.8f, 100, 40, Friend("panda", -60, Pose.Shrug, 1.6f, -660), Pic("🎩", -60, 190, 560), Friend("rabbit", 620, Pose.Laugh, 1.2f, NearFeet)),
        ByCandle(1.8f, -200, 330, 0, Friend("panda", -130, Pose.Hold, 1.9f, -740, Candle, "paper-crown").Feels(Feeling.Happy), Pic("soft light", 160, -120, 900)),
        View(Place.Party, Mood.Night, 1.4f, 0, 40, new Confetti(), Birthday(60, Pose.Dance, .72f, -40).Floating().Meant(), Pic("cake", 60, -230, 900), Friend("bear", -640, Pose.Clap, 1.2f, NearFeet)),
    ];

    /// <summary>
    /// The ten questions, the pages of InUse, the pairs in there, the rooms and the presents on the
    /// table all run side by side by question number. A new question needs an entry at the same
    /// place in each of them, and one more tower of parcels.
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
        // Two puts the friends at -side and side, and the places for presents start at -side with
        // a step of 2 * side, so both land on -550 and 550. Using one constant keeps each place on
        // its friend.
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
        // It follows the order of gifts, as the pictures in the next list do, so index 4 means the
        // ball in both and in the strings for the table.
        part.dragItems = [.. gifts.Select(g => new Card { _identifier = g.Name })];
        part.dragItemList = [.. gifts.Select(g => Taker(g.Name, g.Picture, 320, RightMark(320, 320), WrongSign(180)))];
        // Whoever is touched takes it into the hands.
        PlacesFor(part, [.. friends.Select(f => Group(f.Who, 0, -195, 200, 200, Group("reach", 0, 255, 640, 620, new Shape { Color = Color.Clear })))]);
        // The answer also tells the kind of task. "cake" alone is a present to tap; "ball,fox" is
        // a present and the friend who gets it, with no space after the comma.
        part.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        // Zip pairs by position and stops at the shorter list, so a missing page would leave the
        // last question without one and raise no error. The whole answer is the name, which keeps
        // "balloon" and "balloon,mouse" apart.
        part.then = [.. InUse().Zip(questions, (page, question) => Later(Named(question.Answer, page)))];
        // They are listed last in the scene, over friends and presents, and must not take the
        // touches meant for those.
        foreach (var page in part.then) page.Touchable = false;
        // Two friends are there for each of them. When somebody is to get something, both hold out their hands.
        string[] there = ["4,1", "4,0", "4,3", "2,3", "1,0", "0,3", "1,2", "3,4", "4,0", "4,2"];
        // Read by question number, so fewer rooms than questions would throw while the scene is
        // being built.
        Backdrop[] rooms =
        [
            new(Place.Party), new(Place.Party, Mood.Evening), new(Place.Garden), new(Place.Park), new(Place.LivingRoom, Mood.Evening),
            new(Place.Street, Mood.Snow), new(Place.Hills, Mood.Night), new(Place.Kitchen, Mood.Evening), new(Place.Garden, Mood.Evening), new(Place.Party, Mood.Night),
        ];
        // The numbers are indexes into friends: "2,3" puts Fox on the left and Rabbit on the
        // right. The taker in the answer must be one of the two. "is var f" always matches and
        // only gives the friend a name inside the expression, so the empty AsOne is never reached.
        // A comma in the answer makes both beg, which keeps the picture from telling who is right.
        Node Two(int question) => AsOne(there[question].Split(',').Select((number, i) => friends[int.Parse(number)] is var f
            ? Friend(f.Who, i == 0 ? -side : side, questions[question].Answer.Contains(',') ? Pose.Beg : Pose.Stand, f.Size, -400, wears: f.Who == "panda" ? "paper-crown" : null) : AsOne()));
        // part.slotItemList is read here, so PlacesFor has to come before this. Each present gets
        // a "home" around it, and it is the home that is given a place on the table, not the
        // present itself.
        Node[] homes = [.. part.dragItemList.Select(g => Group("home", 0, -170, 320, 320, g))], hands = [.. part.slotItemList.Select(slot => AsOne(slot))];
        // The list goes from back to front: room and friends, tablecloth, places for hands,
        // presents, result pages. Hands and homes appear twice on purpose, once for the object
        // that chooses among them and once to be on the stage, and both must be the same nodes.
        // For the seventh question "6,2,1" lays hat, balloon and candle at -300, 0 and 300. For
        // rooms, i % 3 * 200 - 200 gives -200, 0, 200 and then begins again.
        var quiz = WithCounter(Scene(part,
            WithEachQuestion(questions.Select((_, i) => View(rooms[i], 1.3f, i % 3 * 200 - 200, 40, Two(i)))),
            Stretched("tablecloth", 0, -410, 1960, 290),
            AsOne(new AFewAtATime { things = hands, from = -side, step = 2 * side, now = there }),
            AsOne(new AFewAtATime { things = homes, from = -300, step = 300, now = ["4,0,5", "1,6,5", "3,2,4", "4,5,2", "6,5,3", "2,6,3", "6,2,1", "0,6,1", "1,0,3", "3,4,0"] }),
            Group("hands", 0, 0, 0, 0, hands),
            Group("presents", 0, 0, 0, 0, homes),
            AsOne(part.then)), part,
            ByCandle(1.3f, 0, -40, 0,
                Blows("bear", -740, 1.25f), Blows("panda", -430, 1.3f), Cake(-40, -470, 560), Blows("fox", 340, 1.25f), Tower(5, 740, NearFeet, 230), Friend("mouse", 740, Pose.Sneeze, .9f, 70)));
        // With each answer one more lies on the others.
        static Node Tower(int count, float x, float foot, float size) => AsOne(Enumerable.Range(0, count).Select(i => Parcel(papers[i % 5], x, foot + i * size * .44f, size)));
        // Ten whole towers are made, one for each number of answers, and tower i holds i parcels.
        // Each parcel lies 136 * .44, about 60, above the one below, so the tenth has its foot
        // near 264. From the sixth on, the papers repeat. The 10 must equal the number of
        // questions.
        foreach (var i in Enumerable.Range(1, 10)) quiz.Add(Named($"parcels {i}", Tower(i, 872, -275, 136)).With(answer: i));
        // Mouse's sneeze comes before the farewell, whose lines speak of the candle being out. The
        // four friends stand at -660, -220, 220 and 660, which leaves the middle free for Mouse at
        // 0. The cake they wear is the answer to Pip's question.
        return On(Place.Party, quiz)
            .Ends("mouse", "My nose! A … a … achoo!")
            .Farewell(([("panda happy", "The candle is out! Thank you, Mouse!"), ("pip happy", "And where is the cake? It's on us!")],
                View(Place.Party, Mood.Night, 1.4f, 0, 40,
                [
                    Box(0, 0, 1980, 1140, 0, "#120B4890", "#1B126080"), new Confetti(),
                    .. new[] { "bear", "panda", "pip", "fox" }.Zip(SideBySide(4, 440), (who, x) => AsOne(Friend(who, x, Pose.Laugh, 1.25f, -460, wears: "🍰").WithMoustache())),
                    Friend("mouse", 0, Pose.Shrug, .9f, -440).Feels(Feeling.Shy),
                ])));
    }
}
