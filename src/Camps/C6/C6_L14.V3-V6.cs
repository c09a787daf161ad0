/*
 * Makes four more lessons: V3 lets the child choose which lost little one is meant, V4 is a wall
 * of photos, V5 a talk in pictures, and V6 tells six sentences before words are dragged into gaps.
 * V3 and V6 fill their quiz objects by hand, and there the parts find one another by strings and
 * by position: a card's identifier, a node's name and an answer must be spelt alike, and lists
 * that run side by side must keep one order. Tag and HouseWithNumber draw name plates and houses
 * for more than one lesson.
 */
namespace Kestova.Camps;

// Everybody is sad, until somebody comes for them; and Mouse learns what one must know.
public sealed partial class C6_L14
{
    /// <summary>
    /// A child's row in lost and its scene in met share one index, and the questions are asked in
    /// that order too. The cards lie in another order, given by the array below, so whoever adds a
    /// child must add a row, a scene and an index. Sad in the row is a function because its picture
    /// is needed twice on a card, as two separate nodes.
    /// </summary>
    public Node V3()
    {
        static Node Who(string who, float x, Pose pose, float size) => Friend(who, x, pose, size, Feet);
        (string Name, Func<Node> Sad, string Asked, string Reply)[] lost =
        [
            ("Mei", () => Who("mei", 0, Pose.Stand, 1.05f),
                "Two plaits and a pink dress! Her dad is calling her name.", "Here is Dad. He looked in every shop!"),
            ("Little Bear", () => AsOne(Who("🐻", 0, Pose.SitOnTheGround, .9f), Pic("🍯", 70, -330, 120)),
                "His surname is Honeypaw. Guess who!", "A big bear hug!"),
            ("Kitten", () => Who(Kitten, 0, Pose.Stand, .8f),
                "This one says \"Meow, meow!\"", "Purr, purr! Here is Mum Cat."),
            ("Chick", () => AsOne(Pic("🐣", 0, Feet + 160, 340), Text("3", 110, 0, Feet + 84, 150, weight: 800)),
                "He's yellow, and his address is \"3 Hen House\".", "Cluck, cluck! There you are!"),
            ("Little Snail", () => Friend("snail", 0, size: 1.15f, y: Feet),
                "Her address is on her back. She carries her house!", "Her mum is on her way. Slowly!"),
        ];
        // These words are the names of the groups inside each card node below, one entry for each
        // child. Rename a group there and the word here has to follow.
        var quiz = new C6_L14_V3_quiz { identi = [.. lost.Select(_ => "found")], identi2 = [.. lost.Select(_ => "lost")] };
        // The answer to a question is the child's name, which is also the identifier of the card
        // and the name of its node.
        quiz.problems = [.. lost.Select(l => Ask(l.Asked, l.Name))];
        // They are seen from near when they meet.
        static Node Big(string who, float x, Pose pose, float size) => Friend(who, x, pose, size, -430);
        // Same order as lost, not the order on the table: met[0] is Mei with her dad, and met[3]
        // is the farm with the hen for Chick.
        Node[] met =
        [
            Hall("hats", 1.5f, 100, Together("mei", Pose.Hug, "dad", 0, 1.25f, -430), Pic("❤️", 430, 330, 230).Comes(.4f)),
            View(Place.Street, Mood.Evening, 1.5f, 300, 40, BearHug(), Pic("🍯", 560, -250, 340), Pic("❤️", -520, 330, 210).Comes(.4f)),
            Hall("fish", 1.6f, 100, Big(Kitten, -230, Pose.Clap, 1.35f).Dressed("#FF8FB8", "#5D6FA8"), Big(Kitten, 360, Pose.Laugh, .9f)),
            View(Place.Farm, 1.4f, 0, 40, Pic("🐔", -160, -110, 700), Pic("🐥", 400, -260, 360).Bobs(0, 60, .2f).Bobs(0, 60, 1)),
            View(Place.Garden, Mood.Evening, 1.6f, 0, 40, Big("snail", -560, Pose.Stand, 2.1f).FacingRight().Moves(-230, -430, .2f, 3), Big("snail", 560, Pose.Cheer, 1)),
        ];
        // The little bear has to be made smaller after the hug is put together, which takes a
        // statement of its own; so this scene has its own function and can't stand in the list
        // directly.
        static Node BearHug()
        {
            var both = Together("🐻", Pose.Hug, "bear", 0, 1.45f, -430);
            // Together names its figures by who they are, so the small one is found by the same
            // string that was passed in. Only its zoom changes; the big bear keeps the size of
            // 1.45.
            both["🐻"].Zoom = .74f;
            return both;
        }
        // From left to right: Chick, Mei, Little Snail, Kitten, Little Bear. Each index of lost
        // must be here exactly once, or a question would have no card to answer it, or two.
        int[] order = [3, 0, 4, 2, 1];
        // The cards go through the same order as the nodes below, so that card and node at one
        // position are the same child.
        quiz.cards = [.. order.Select(i => new Card { _identifier = lost[i].Name, _rightdescription = lost[i].Reply, _rightaudio = Spoken(lost[i].Reply) })];
        // The middle card is number 2, so (i - 2) * 356 gives -712, -356, 0, 356 and 712; with a
        // width of 350, a gap of 6 is left. For another number of cards the 2 and the 356 must
        // change. Sad is called twice, for "lost" and for "found", so each group gets a picture of
        // its own.
        quiz.cardTransList = [.. order.Select((who, i) => Group(lost[who].Name, (i - 2) * 356, 20, 350, 760,
            new Shape { Color = Color.Clear },
            Group("back", 0, 0, 0, 0),
            Group("lost", 0, 0, 0, 0, Sad(lost[who].Sad())),
            // One can't see who has been found, so there is somebody else to choose until the end.
            Later(Group("found", 0, 0, 0, 0, Sad(lost[who].Sad()))),
            Later("select", Pic("❤️", 0, 300, 140, new Springy())),
            WrongSign(200)))];
        // The card nodes must be ready before this line, as the scene takes them from the quiz.
        // SeenThen gets two rows that both run through order, so their first entries are Chick's
        // card and Chick's farm scene. The quiz is passed before the told pages, and atOnce: 5
        // equals the number of cards.
        return SteppedTale.Then(new Intro_C6_L14(), On(Place.Shop, Scene(quiz, [Hall("toys", 1.3f, 0), FewAtOnce.Of(quiz.cardTransList, atOnce: 5), .. quiz.cardTransList, SeenThen(order.Select(who => quiz.cardTransList.First(card => card.Name == lost[who].Name)), order.Select(who => met[who]), "found")])),
            ("", "The lights have gone out in the shopping centre.",
                Hall("cakes", 1.5f, 0,
                    Friend("mei", -640, Pose.Stand, 1.15f, -430).Feels(Feeling.Scared),
                    Friend("dad", -230, Pose.Stand, 1.1f, -430),
                    Friend(Kitten, 220, Pose.Stand, 1.05f, -430).Feels(Feeling.Scared),
                    Friend("bear", 640, Pose.Stand, 1.15f, -430),
                    AsOne([Flat("dark", 0, 0, 2400, 1500, "#10152FF2", 0), .. new[] { (-640, 30), (-230, 130), (220, 20), (640, 110) }.Select(at => Pic("👀", at.Item1, at.Item2, 170))]).Appears(1))),
            ("", "\"Stay where you are!\" says the help desk.",
                Hall("lost", 1.7f, 200,
                    Flat("dark", 0, 0, 2400, 1500, "#10152FC8", 0),
                    Pic("soft light", 60, 0, 2100),
                    Friend("owl", 0, Pose.Shout, 1.25f, -250),
                    HelpDesk(60, -430, 860))),
            ("", "The lights are on again. But where is everybody?",
                Hall("stairs", 1.6f, -200,
                    Friend("dad", -560, Pose.Shout, 1.1f, -430).Feels(Feeling.Worried),
                    Friend("bear", 20, Pose.Shoulders, 1.2f, -430).Feels(Feeling.Worried),
                    Friend(Kitten, 600, Pose.Eyes, 1.2f, -430).Dressed("#FF8FB8", "#5D6FA8"))),
            ("", "Five children are looking for their families.",
                Hall("toys", 1.3f, 0,
                    Friend("mei", -680, Pose.Cry, 1.1f, -430),
                    Friend("🐻", -330, Pose.Cry, .85f, -430),
                    Friend(Kitten, 20, Pose.Cry, 1, -430),
                    Pic("🐣", 350, -300, 280),
                    Friend("snail", 690, size: 1.1f, y: -430))));

        // Only a node with an Actor can be given a feeling here. Where Get finds none, the node
        // comes back unchanged, so plain pictures can go through the same call.
        static Node Sad(Node who) => who.Get<Actor>() is null ? who : who.Feels(Feeling.Cries);
    }

    // Both names on one line, and a ring round the second.
    static Node Tag(string first, string last, float x, float y, float width)
    {
        // The letters are .14 of the width up to ten in both names together, and shrink from the
        // eleventh on so that long names still fit. "Mei" and "Wang" on 700 have 7 letters, which
        // gives 98; "Rabbit" and "Longears" on 1080 have 14, which gives about 110 instead of 151.
        var letters = Math.Min(.14f, 1.42f / (first.Length + last.Length)) * width;
        // A letter is reckoned as .58 of its height, and the space between the names as .6. For
        // "Mei" and "Wang" at 98 that is 171 and 227 with a space of 59, so the line begins at
        // about -228 and is centred on the plate. It's an estimate, not a measured width.
        float one = first.Length * letters * .58f, two = last.Length * letters * .58f, start = -(one + two + letters * .6f) / 2;
        // The line is centred, so its right end is -start; half of the second name back from there
        // is that name's middle. For "Wang" it is 228 - 114, about 115.
        var middle = -start - two / 2;
        // The texts may be 1.3 times as wide as reckoned, which leaves room for broad letters. The
        // ring uses the same middle as the second name, so the two must be moved together.
        return Panel("tag", x, y, width, width * .42f, Color.Blue,
            Flat("line", 0, -width * .03f, width * .94f, width * .3f, Color.White, 20),
            Text(first, letters, start + one / 2, -width * .03f, one * 1.3f),
            Text(last, letters, middle, -width * .03f, two * 1.3f, weight: 800),
            Ring(middle, -width * .03f, two + letters * .5f, letters * 1.7f, 10));
    }

    /// <summary>
    /// Place and size of the number plate are parts of the house's size, so it keeps to the same
    /// spot on a house of any size. At 800 the plate is 160 by 144 and lies 288 to the right of the
    /// middle and 160 below it.
    /// </summary>
    static Node HouseWithNumber(string number, float x, float y, float size) => AsOne(
        Pic("🏠", x, y, size).Floating(), Panel("number", x + size * .36f, y - size * .2f, size * .2f, size * .18f, Color.White, Text(number, size * .14f, 0, 0, size * .2f, weight: 800)));

    /// <summary>
    /// The five pairs of scenes follow the five taught words in the same order; the second pair,
    /// with house number 7 and the address, belongs to "address". On the last page five hats start
    /// at 700 and land at 90, 215, 340, 465 and 590, each .2 after the one before, and every second
    /// one sits 20 to the side. The hats take their colours from awnings[0] to awnings[4], so that
    /// list needs at least five.
    /// </summary>
    public Node V4() => PhotoWall("mei", Place.Classroom,
    [
        Taught("surname", "What's your surname? My surname is Wang.", "<by=mei>I share it with my dad and my brother."),
        Taught("address", "That's my address. Can you spell it?", "I want to write Mei a letter. What do I need?"),
        Taught("phone number", "Say your phone number like a song.", "I want to call Mei. What must she tell me?"),
        Taught("help desk", "At the help desk they can find everything.", "<by=rabbit>I can't find my mum. Where do I go?"),
        Taught("shopping centre", "There are a hundred shops under one roof.", "Shoes, books, noodles, toys, all in one building!"),
    ],
        (View(Place.Classroom, 1.6f, 200, 40, Friend("dad", -640, Pose.Wave, 1, -430), Friend("jun", 660, Pose.Cheer, 1, -430), Friend("mei", 0, Pose.Stand, 1.35f, -430).Feels(Feeling.Proud), Tag("Mei", "Wang", 0, -250, 700)),
            "Even our cat's surname is Wang!", View(Place.Classroom, 1.6f, 200, 40,
                Friend("mei", -600, Pose.Laugh, 1.1f, -430), Friend("🐈", 130, Pose.Sit, 1.5f, -280), Tag("Mimi", "Wang", 130, -260, 700))),
        (View(Place.Garden, 1.6f, -200, 40, HouseWithNumber("7", -560, 60, 800), Pic(Address, 300, -60, 760)),
            "And who lives at number eight? A hen!", View(Place.Garden, Mood.Evening, 1.6f, -200, 40,
                HouseWithNumber("8", -360, 60, 860), Friend("🐔", 460, Pose.Wave, 1.4f, -430))),
        (View(Place.Park, 1.7f, 0, 40, Friend("mei", -460, Pose.Sing, 1.4f, -430), Pic(Number, 360, 0, 860)),
            "It's ringing! Oh, hello, Bear!", View(Place.Park, Mood.Evening, 1.6f, 0, 40,
                Friend("bear", 330, Pose.Phone, 1.35f, -430), Friend("mei", -430, Pose.Phone, 1.3f, -430).FacingRight())),
        (Hall("lost", 1.6f, 200, TheWoman(280, Pose.Wave, 1.15f, -230), HelpDesk(330, -430, 900), Rabbit(-560, Pose.Stand, 1.2f).Feels(Feeling.Sad)),
            "They can find everything. But whose elephant is this?", Hall("lost", 1.5f, 200,
                Friend("🐘", 400, Pose.Wave, 1.3f, -260), HelpDesk(330, -430, 900), Rabbit(-560, Pose.Head, 1.2f).FacingRight().Feels(Feeling.Surprised))),
        (View(Place.Street, 1.4f, -300, 40, BigFront(260, -260, 780), Friend("pip", -740, Pose.PointUp, 1.1f, -430).FacingRight()),
            "A hundred shops, and Pip has bought a hundred hats!", View(Place.Street, Mood.Evening, 1.4f, 300, 40,
                BigFront(360, -260, 780), Friend("pip", -430, Pose.Cheer, 1, -430), AsOne(Enumerable.Range(0, 5).Select(i => Pic(Dyed("🎩", awnings[i]), -430 + i % 2 * 20, 700, 230).Moves(-430 + i % 2 * 20, 90 + i * 125, .2f + i * .2f, .3f))))));

    /// <summary>
    /// The party scene with the confetti is the first argument, apart from the nine spoken pages
    /// after it. The talk hangs on one word: the paper shows "B _ _ _", the next page spells the
    /// four letters, and the wrong Bear hears them. Another surname would have to change in all of
    /// these places.
    /// </summary>
    public Node V5()
    {
        // The four helpers fix who is seen, and the three for figures also give a usual size and
        // the ground at -430. A page passes only what is different there.
        static Node Jun(float x, Pose pose, float size = 1.25f, float y = -430) => Friend("jun", x, pose, size, y);
        // Without holds the Owl's hands are empty; only the page in the hat shop gives it
        // something.
        static Node Owl(float x, Pose pose, float size = 1.1f, float y = -430, Sprite? holds = null) => Friend("owl", x, pose, size, y, holds);
        static Node Bear(float x, Pose pose, float size = 1.3f, float y = -430) => Friend("bear", x, pose, size, y);
        static Node Teddy(float x, float y, float size) => Pic("🧸", x, y, size).Floating();
        return TalkInPictures(
            Hall("cakes", 1.5f, 0, new Confetti(), Bear(-560, Pose.Clap, 1.15f), Jun(-60, Pose.Cheer, 1.15f), Teddy(330, -210, 460), Owl(730, Pose.Clap, 1)),
            ("owl happy", "Good evening. What's your name, please?", Hall("lost", 1.5f, 200, Owl(330, Pose.Wave, 1.1f, -230), HelpDesk(380, -430, 820), Jun(-460, Pose.Stand).Feels(Feeling.Sad))),
            ("jun sad", "I'm Jun. My teddy is lost!", Hall("shoes", 2, -200, Jun(-330, Pose.Cry, 1.55f, -500), Pic("💭", 400, 150, 820), Teddy(400, 160, 440))),
            ("owl", "What's his surname?", Hall("lost", 1.8f, 0, Owl(0, Pose.Write, 1.45f, -430))),
            ("jun", "Bear. Teddy Bear.", Hall("books", 1.7f, 300, Jun(-480, Pose.Think, 1.4f), Panel("photo", 350, 40, 860, 800, Color.White, Box(0, 40, 780, 640, 20, "#BFE6FF", "#DDF3D2"), Teddy(0, 30, 600), Text("Teddy", 84, 0, -335, 600, weight: 800)))),
            ("owl", "And how do you spell that?", Hall("lost", 2.1f, -300, Owl(-500, Pose.Shrug, 1.3f), Panel("paper", 330, 60, 860, 460, "#FFFBF0", Text("Teddy", 150, 0, 100, 800, weight: 800), Text("B _ _ _", 150, 0, -100, 800, weight: 800)))),
            ("bear surprised", "B, E, A, R! Is somebody calling me?", View(Place.Market, Mood.Evening, 1.6f, 200, 40,
                [Bear(440, Pose.Listen, 1.6f, -560).Feels(Feeling.Surprised), .. "BEAR".Select((letter, i) => Text($"{letter}", 230, -730 + i * 185, 130 - i % 2 * 70, 220, color: Color.White, weight: 800).Comes(.1f + i * .3f))])),
            ("owl surprised", "Are you a teddy?", Hall("hats", 1.9f, 200, Bear(280, Pose.Shoulders, 1.65f, -520).Feels(Feeling.Surprised), Owl(-460, Pose.Hold, 1.25f, -430, "🔍").FacingRight())),
            ("bear shy", "No, but I'm soft, too.", Hall("dresses", 1.7f, -200, Together("jun", Pose.Hug, "bear", -60, 1.45f, -430), Pic("❤️", 480, 300, 210).Comes(.8f))),
            ("jun happy", "Look! My teddy is on your back!", Hall("fruit", 1.6f, 0, Jun(-560, Pose.Point, 1.2f).FacingRight().Feels(Feeling.Laughs), Teddy(460, 190, 560).Wobbles(5, .5f), Bear(230, Pose.Shrug, 1.35f).Feels(Feeling.Surprised))));
    }

    /// <summary>
    /// First six sentences are told with pictures, then the quiz begins. In asked, Name is at once
    /// the word on the card, the identifier and the first half of the answer; it must also be the
    /// word in brackets in Sentence.
    /// </summary>
    public Node V6()
    {
        // Read once from the book's subtitles, so that the five sentences lie at the same height
        // on their paper.
        var line = SentenceBook.Subtitled.Line;
        (string Name, string Sentence, Node Page, Node[] Then, string Line, string Reply)[] asked =
        [
            ("surname", "Mouse's [surname] is Cheese.",
                View(Place.Kitchen, 1.7f, 200, 40, Friend("mouse", -60, Pose.Cheer, 1.55f, -260), Tag("Mouse", "Cheese", -60, -75, 600)),
                [Pic("🧀", 460, 200, 330, new Springy())],
                "\"Mouse\" comes first. And what comes after it?", "Mouse's surname is Cheese."),
            ("address", "The postman looks for her [address].",
                View(Place.Kitchen, 1.9f, -200, 40,
                    Box(230, -40, 420, 460, 200, "#4A3648", "#2A1E2C"), Panel("sign", 180, 290, 620, 120, "#FFE9A8", Text("Hole, Kitchen Wall", 62, 0, 0, 600, weight: 800)),
                    Friend(Post.Postman, -480, Pose.Crawl, 1, -215, wears: "peaked-cap").FacingRight().Dressed("#3DA66B", "#2F4B80")),
                [Friend("mouse", 230, Pose.Wave, .72f, -250)],
                "The postman is lying on his tummy. What is he reading?", "Her address is \"Hole, Kitchen Wall\"."),
            ("phone number", "Rabbit asks for her [phone number].",
                View(Place.Kitchen, 1.6f, 0, 40, Rabbit(-560, Pose.Ask, 1.05f, -220), Box(60, 100, 380, 660, 60, "#2E4A7A", "#22395F"), Box(60, 110, 320, 520, 24, "#EAF4FF", "#CFE4FA"), Pic("☎️", 60, -20, 150)),
                [Text("1", 240, 60, 220, 300, weight: 800), Friend("mouse", 410, Pose.PointUp, .95f, -220)],
                "I want to call Mouse. What do I need?", "Her phone number is very short: one!"),
            ("help desk", "Mouse rings at the [help desk].",
                Hall("lost", 1.7f, 200, HelpDesk(-100, -220, 860), Friend("mouse", -200, Pose.Cry, .8f, 150).Floating()),
                [Friend(Woman, 375, Pose.Hold, .88f, -220, "🍪")],
                "Mouse can't find her mum. Where does she ring the bell?", "The help desk is giving her a biscuit."),
            ("shopping centre", "You can buy everything in the [shopping centre].",
                View(Place.Street, 1.4f, -200, 40, BigFront(60, -200, 700)),
                [Rabbit(-560, Pose.Stand, .95f, -220).AtIt().FacingRight(), Friend("mouse", -560, Pose.SitOnTheGround, .52f, 238).Feels(Feeling.Laughs)],
                "So many doors under one roof!", "In a shopping centre she rides on me."),
        ];
        // The quiz shows this text and Tell gets it as its last line; one constant keeps the two
        // alike.
        const string task = "I'm teaching little Mouse. Which word is in the picture?";
        // An answer joins the word and its gap with a comma, as in "surname,gap 1". The gaps are
        // counted from 1 and get these names only below, when the pictures are made, so the two
        // ways of counting must agree.
        var quiz = new C6_L14_V6_drag
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            sentence = Ask(task),
            problems = [.. asked.Select((a, i) => Ask(a.Line, $"{a.Name},gap {i + 1}"))],
            dragItems = [.. asked.Select(a => new Card { _identifier = a.Name, _rightdescription = a.Reply, _rightaudio = Spoken(a.Reply) })],
            dragItemList = [.. asked.Select(a => DragCard(a.Name, 360, 170, longest: 14))],
        };
        // Besides making the pictures, this fills the quiz's two lists of slots, one entry for
        // each row. It therefore has to run exactly once, which the spread does on the spot. Both
        // lists are spread from the first round on, so they mustn't be null when the quiz is made.
        quiz.img = [.. asked.Select((a, i) =>
        {
            // The gap is 400 wide and the word in it may take 390, which leaves a little air at
            // the edges.
            const float gap = 400;
            var sentence = Gapped(a.Sentence, 54, gap, 1440);
            var place = sentence["gap"];
            // The gap is looked up as "gap" and renamed at once. Five gaps with one name couldn't
            // be told apart by the answers.
            place.Name = $"gap {i + 1}";
            // The same node goes into the gap's ComesAlive and into the scene below, so what is
            // set going is what one sees on the page.
            var then = Later(AsOne(a.Then));
            // The word already waits in its gap, hidden and under its own name.
            place.Add(Later(a.Name, Text(a.Name, 54, 0, 0, gap - 10, color: Color.Green.Darker(.3f), weight: 800))).Add(new ComesAlive { Does = then });
            quiz.slotItems = [.. quiz.slotItems, new Card { _identifier = place.Name }];
            quiz.slotItemList = [.. quiz.slotItemList, place];
            return Later(Group($"sentence {i + 1}", 0, 0, 0, 0, a.Page, then, SentenceBook.Subtitled.Paper(), sentence.At(0, line)));
        })];
        // The words come as help desk, surname, shopping centre, phone number, address, so they
        // don't follow the questions.
        int[] order = [3, 0, 4, 2, 1];
        // The three heights are 300, 90 and -120, and the fourth and fifth words use the first two
        // again. That goes with the 3 given to FewAtOnce below; with more words at once, two would
        // lie on one spot.
        Node[] homes = [.. order.Select((word, i) => Home(quiz.dragItemList[word], 764, 300 - i % 3 * 210))];
        var friends = Group("friends", 0, 0, 0, 0, new LeftAlone(), View(Place.Kitchen, 1.6f, 200, 40, Rabbit(-330, Pose.Explain, 1.4f), Friend("mouse", 380, Pose.Listen, 1.5f, -430)));
        // The two friends are there only to be looked at, so they take no touches from the words
        // and gaps.
        friends.Touchable = false;
        // The pictures, the word cards and their homes must exist before this tree is built. Cards
        // and homes both run through order, so each card is matched with its own home. Pictures
        // and words start hidden, while the friends are there from the beginning.
        quiz.parentobj = Group("lesson", 0, 0, 0, 0, Group("panel", 0, 0, 0, 0,
            Group("image", 0, 0, 0, 0,
                Later(Group("pictures", 0, 0, 0, 0, quiz.img)),
                friends),
            Group("card", 0, 0, 0, 0, Later(Group("words", 0, 0, 0, 0, [FewAtOnce.Of([.. order.Select(word => quiz.dragItemList[word])], homes, 3), .. homes])))));
        var part = new C6_L14_V6();
        // Six sentences for the six pages below, in the same order, and then the task for the
        // quiz.
        Tell(part,
            "I know what to say now.",
            "My surname is Longears.",
            "My address is 9 Carrot Street.",
            "My mum's phone number is easy.",
            "The help desk is next to the lift.",
            "I hold Mum's hand in the shopping centre.",
            task);
        // One page for each of the first six lines told above. What is drawn must fit the line at
        // the same place: the third has house number 9 and the sign for Carrot Street.
        Node[] pages =
        [
            View(Place.Street, 1.9f, 200, 40, Rabbit(0, Pose.Wave, 1.5f).Feels(Feeling.Proud)),
            View(Place.Street, 1.6f, -200, 40, Rabbit(-560, Pose.Point, 1.35f).FacingRight(), Tag("Rabbit", "Longears", 280, 60, 1080)),
            View(Place.Garden, 1.7f, 0, 40, HouseWithNumber("9", 330, 0, 960), Pic("🥕", 330, 420, 230),
                Panel("street", -190, 410, 440, 110, Color.Blue, Text("Carrot Street", 62, 0, 0, 430, color: Color.White, weight: 800)),
                Rabbit(-620, Pose.Point, 1.25f).FacingRight()),
            View(Place.Bedroom, 1.8f, 200, 40, Rabbit(-460, Pose.Phone, 1.4f), Pic(Number, 380, 0, 900)),
            Hall("stairs", 1.5f, -200, TheWoman(-230, Pose.Wave, 1, -250), HelpDesk(-200, -430, 760), Lift(620, -430, "1"), Rabbit(-790, Pose.Point, .95f).FacingRight()),
            Hall("shoes", 1.6f, 200, Mum(150), Rabbit(-200, Pose.Stand, 1).Feels(Feeling.Happy), Pic("❤️", -480, 330, 190).Comes(.8f)),
        ];
        // Only the first page is there at the start; the other five wait behind Later. If they
        // didn't, all six would be on the screen together.
        part.introPanel = new Node("sentences") { With = { pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill();
        // The quiz waits as well, so that the sentences come first. Its parentobj must be set by
        // now, because the scene is built around it.
        part.quizPanel = Later(Scene(quiz, quiz.parentobj));
        return On(Place.Street, Scene(part, part.introPanel, part.quizPanel));
    }
}
