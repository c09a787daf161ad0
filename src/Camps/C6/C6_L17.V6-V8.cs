/*
 * Builds three practice scenes for a lesson about who owns what. V6 makes a
 * put-the-word-in-its-sentence exercise through Sentences and then reworks the finished tree,
 * giving each draggable word a picture. V7 lays out six pages of two friends and five things, and
 * the thing nodes it makes serve both the game part and the pages. V8 sets ten riddles between a
 * comic-like opening and ending on a bus journey. Pictures, questions and answers are matched by
 * name or by position in a list, so a renamed or reordered entry has to change everywhere it is
 * used.
 */
using static Kestova.Camps.Belongings;
using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Words in sentences, things with photos of their owners, and a bus that stops too suddenly.
public sealed partial class C6_L17
{
    /// <summary>
    /// Lets Sentences build the whole exercise first, then changes its draggable words in place:
    /// each becomes a card with a picture above the label. The words are found by their
    /// DraggableItem, so this has to run on the finished scene.
    /// </summary>
    public Node V6()
    {
        var scene = Sentences();
        // Collected into an array before the loop, because the loop adds nodes to the very tree
        // that this search walks.
        Node[] words = [.. scene.AllBelow<DraggableItem>().Select(word => word.Node)];
        // The word and its parent get the same 300 by 234, so a card fills its home exactly. A
        // word without a parent would fail here.
        foreach (var word in words)
        {
            (word.Size, word.Parent!.Size) = (new(300, 234), new(300, 234));
            // Moves the last child the word came with down towards the lower edge, which lies at
            // -117. This comes before the picture is added, while the last index still means that
            // child.
            word.Children[^1].Position = new(0, -84);
            // The picture is 160 high around y 30, so it spans -50 to 110 and stays inside the
            // card's upper edge at 117. The hat takes 👒, as in its sentence about Grandma, and
            // skips the lookup in lost. Other names are lowered first, so Whose finds whose; a
            // name that lost doesn't have makes First throw.
            word.Add(Pic(word.Name == "hat" ? "👒" : lost.First(thing => thing.Name == word.Name.ToLowerInvariant()).Picture, 0, 30, 160));
        }
        // The script goes on the node that holds the first word's home, and gets all homes in the
        // order of the words. It needs at least one word. The names in kin are lower case, unlike
        // the [Whose] that opens a sentence.
        words[0].Parent!.Parent!.Add(new WordsWithPictures { homes = [.. words.Select(word => word.Parent!)], kin = ["whose", "mine", "yours"] });
        return scene;
    }

    /// <summary>
    /// Each of the nine entries has the word, a picture for the word alone, the sentence with the
    /// word in square brackets, and a picture for the whole sentence. The bracketed text has to be
    /// the entry's word, apart from a capital at the start. Until takes one node as the first state
    /// and the nodes after it as the second, which is why several things in a first state are
    /// wrapped in AsOne: the keys are first among the food in a closed fridge, then loose in front
    /// of an open one.
    /// </summary>
    static Node Sentences() => new C6_L17_V6().Of(("Listen to the words!", View(Place.Classroom, 1.6f, 0, 40, Friend("mei", 0, Pose.Listen, 1.7f, -560))), "Put each word in its place!",
        ("whose",
            View(Place.Park, 1.4f, 0, 40, Friend("mei", -500, Pose.Shrug, 1.3f, -450), Big(Whose, 60, -60, 620)),
            "[Whose] socks are on the lamp?",
            View(Place.LivingRoom, 1.4f, 0, 40, Pic("lamp", -60, 0, 860), Pic("🧦", -250, 130, 330), Pic("🧦", 130, 130, 330),
                Then(Friend("bear", -640, Pose.Toes, 1.15f, -400).Feels(Feeling.Shy), Friend("jun", 500, Pose.Toes, 1.2f, -400).Feels(Feeling.Shy)))),
        ("mine",
            View(Place.LivingRoom, 1.6f, 200, Friend("grandpa", -130, Pose.Carry, 1.35f, -560, Hat).Feels(Feeling.Happy), Pic("❤️", 300, 330, 230).Comes(.5f)),
            "<by=jun>This sock is [mine]. Give it back to me!",
            View(Place.LivingRoom, Mood.Evening, 1.4f, 200, 40, Until(AsOne(Friend("jun", -460, Pose.Pull, 1.25f, -400), Sock(-60, -80, 380), Friend(Dog, 330, Pose.Stand, 1.25f, -400)),
                Friend("jun", -460, Pose.SitOnTheGround, 1.25f, -400).Feels(Feeling.Surprised), Sock(-330, 330, 300).Moves(-400, -180, .1f, .6f), Friend(Dog, 330, Pose.Laugh, 1.25f, -400)))),
        ("yours",
            View(Place.Garden, 1.4f, -200, 40, Friend("grandpa", -560, Pose.Bow, 1.1f, -430).FacingRight(), Friend("pip", 60, Pose.Cheer, 1.3f, -440, wears: Hat)),
            "The other one is [yours]. Take it, it smells of cheese!",
            View(Place.Bedroom, 1.5f, -200, 40, Until(AsOne(Friend("jun", -430, Pose.Nose, 1.3f, -400), Sock(160, -60, 460), Pic("🧀", 420, 160, 230)),
                Friend("jun", -560, Pose.Nose, 1.2f, -400).Feels(Feeling.Yucky), Friend("mouse", 200, Pose.Carry, 1.6f, -400).Feels(Feeling.Yummy), Sock(200, -130, 330), Pic("❤️", 430, 230, 190)))),
        ("wallet",
            View(Place.Shop, 1.5f, 0, 40, NearTable(-150, "#C9B4F2"), Big(Wallet, -130, 30, 700)),
            "There's no money in Grandpa's [wallet], only photos.",
            View(Place.LivingRoom, 1.5f, 200, 40, Friend("grandpa", -560, Pose.Head, 1.15f, -400).Feels(Feeling.Surprised), Then(Group("pocket", 130, -235, 520, 310, new Mask { Radius = 30 }, Pic(Wallet, 0, 105, 520)), Photos("👵🏻", -160, 250).Moves(-200, 240, 0, .4f), Photos("🐱", 160, 330).Moves(130, 300, .1f, .4f), Photos("👧🏻", 460, 230).Moves(480, 200, .2f, .4f)))),
        ("newspaper",
            View(Place.Street, 1.4f, 200, 40, Friend("owl", -560, Pose.Shout, 1.2f, -430), Newspaper("NEWS", "🐼", 40, 0, 600)),
            "We're reading the [newspaper] in three pieces. Thank you, dog!",
            View(Place.LivingRoom, Mood.Evening, 1.5f, -200, 40, Pic(Daily, -500, -250, 340).Turned(14), Pic(Daily, -130, -270, 340).Turned(-10), Until(Friend(Dog, 330, Pose.Hold, 1.35f, -400, Daily).Feels(Feeling.Happy),
                Friend(Dog, 330, Pose.Bow, 1.3f, -400).Feels(Feeling.Shy), Friend("grandpa", -400, Pose.Hold, 1.1f, -400, Daily)))),
        ("walking stick",
            View(Place.Mountains, 1.4f, 0, 40, Pic(Stick, 60, -40, 760).Floating(), Friend("mouse", -420, Pose.PointUp, 1, -430).FacingRight().Feels(Feeling.Surprised)),
            "<by=grandpa>My [walking stick] knows every stone on the road.",
            View(Place.Hills, 1.4f, 0, 40, Until(Friend("grandpa", -460, Pose.Explain, 1.2f, -400).FacingRight(), Friend("grandpa", -460, Pose.Hold, 1.2f, -400, Stick).FacingRight()), Pic("🪨", 30, -230, 360), Pic("🪨", 420, -200, 460),
                Then(AsOne(new[] { (-20f, -210f), (70, -210), (350, -170), (470, -170) }.Select(eye => AsOne(Oval(eye.Item1, eye.Item2, 64, 78, Color.White), Oval(eye.Item1 - 8, eye.Item2 - 6, 30, 38, "#2E3445")))), Says("Hello!", 330, 230, 420)))),
        ("glasses",
            View(Place.Library, 1.9f, 200, 40, Wears(Friend("grandpa", -60, Pose.Mouth, 1.5f, -700), "round glasses")),
            "Put on your [glasses]. That isn't a cat!",
            View(Place.Zoo, 1.4f, 0, 40, Until(AsOne(Friend("grandpa", -460, Pose.Beckon, 1.15f, -400).FacingRight(), Friend("🐾🦁", 280, Pose.Sit, 1.5f, -400)),
                Wears(Friend("grandpa", -560, Pose.Mouth, 1.15f, -400), "round glasses").Feels(Feeling.Scared), Friend("🐾🦁", 250, Pose.Cheer, 1.6f, -400)))),
        ("keys",
            View(Place.Street, Mood.Evening, 1.5f, -200, 40, Near("door", -480, -40, 860), Big(Keys, 130, -30, 640)),
            "The [keys] are in the fridge again.",
            View(Place.Kitchen, 1.4f, 0, 40, Friend("mum", -460, Pose.Laugh, 1.1f, -400), Until(Fridge(180, -400, "🥛", "🥚", Keys, "🧀").Sized(1.15f),
                Fridge(180, -400, "🥛", "🥚", "🧀").Opened().Sized(1.15f), Pic(Keys, 180, -100, 260).Wobbles(12, .2f), Pic("❄️", 430, 260, 190))).Bare(Furnishing.Fridge)),
        ("hat",
            View(Place.Circus, 1.3f, 0, 40, Friend("rabbit", -60, Pose.Wave, 1.15f, -230), Pic(Hat, -60, -150, 640).Floating()),
            "A bird lives in Grandma's old [hat].",
            View(Place.Garden, 1.4f, 0, 40, Friend("grandma", -480, Pose.Think, 1.2f, -400).Feels(Feeling.Surprised), Pic("🐦", 260, 50, 330), Pic("👒", 260, -150, 640),
                Then(Pic("🐥", 20, -110, 200), Pic("🐥", 500, -110, 200), Pic("🎶", 500, 250, 200)))));

    // One of a pair.
    static Node Sock(float x, float y, float size) => Group("sock", x, y, size * .41f, size, new Mask(), Pic("🧦", size * .265f, 0, size));

    /// <summary>
    /// The picture is 230 wide on a 300 card, which leaves a white border of 35 on each side.
    /// </summary>
    static Node Photos(Sprite who, float x, float y) => Panel("photo", x, y, 300, 300, Color.White, Pic(who, 0, 0, 230));

    // On each page stand two friends with three things of the one and two of the other, each with a photo of its owner. Whose are wanted is said.
    public Node V7()
    {
        (string Who, string Line, string Other, Backdrop Where, (string Name, Sprite Picture)[] Things, (string Name, Sprite Picture)[] Others)[] owners =
        [
            ("grandma", "<by=dad>Find everything that is Grandma's.", "dad", new(Place.Kitchen, Mood.Evening), [("teapot", "🫖"), ("scarf", "🧣"), ("umbrella", "☂️")], [("wallet", Wallet), ("tie", "tie")]),
            ("grandpa", "\"These are mine!\" says Grandpa. Which ones?", "bear", new(Place.LivingRoom), [("newspaper", Daily), ("walking stick", Stick), ("glasses", Glasses)], [("honey", "🍯"), ("drum", "🥁")]),
            ("jun", "Whose toys are these? Jun's! Find them all.", "mei", new(Place.Room), [("football", "⚽"), ("robot", "🤖"), ("kite", "🪁")], [("violin", "🎻"), ("hairband", "hairband")]),
            ("mei", "Now find what belongs to Mei.", "grandma", new(Place.Bedroom, Mood.Night), [("violin", "🎻"), ("hairband", "hairband"), ("sandals", "sandals")], [("teapot", "🫖"), ("umbrella", "☂️")]),
            ("bear", "Which things belong to Bear?", "dad", new(Place.Party), [("honey", "🍯"), ("drum", "🥁"), ("pillow", "pillow")], [("wallet", Wallet), ("tie", "tie")]),
            ("dad", "The last three things are yours, Dad!", "grandpa", new(Place.Library, Mood.Evening), [("wallet", Wallet), ("keys", Keys), ("tie", "tie")], [("newspaper", Daily), ("walking stick", Stick)]),
        ];
        var part = new C6_L17_V7 { rightAudio = "fx:right" };
        // The answer is one string of the owner's things, for example "teapot,scarf,umbrella". The
        // names must equal those given to Thing, and can't contain a comma.
        part.problems = [.. owners.Select(o => Ask(o.Line, string.Join(',', o.Things.Select(t => t.Name))))];
        // Three places above and two below. Both rows are centred 168 above their plank: 230 over
        // 62, and -150 over -318. Move a row and its plank together.
        Vector2[] places = [new(-200, 230), new(230, 230), new(660, 230), new(0, -150), new(470, -150)];
        // Each row must hold 0 to 4 once, or two things share a place. The owner's three things
        // come first in the count, so these rows mix them with the other two. On page 0 the
        // teapot, scarf and umbrella go to places 0, 2 and 3, the wallet to 1 and the tie to 4.
        // Page 3 uses the first row again.
        int[][] orders = [[0, 2, 3, 1, 4], [1, 3, 4, 0, 2], [2, 3, 0, 4, 1]];
        const float size = 310;
        // The two friends change sides from page to page: the owner is at -530 on even pages and
        // at -800 on odd ones, and the other friend has the spot that is left.
        static float At(int page, bool isOwner) => isOwner == (page % 2 == 0) ? -530 : -800;
        // Own things are joined with the other friend's before they are counted, and each keeps
        // its owner for the photo. The last argument is where a thing flies to: on page 0 the
        // owner's three land at -600, -530 and -460, around the owner at -530. The result is
        // stored in arrays because the part and the pages must hold the same nodes, not two sets.
        Node[][] things = [.. owners.Select((o, page) => o.Things.Select(t => (t, o.Who)).Concat(o.Others.Select(t => (t, Who: o.Other))).Select((thing, i) =>
            Thing(thing.t.Name, thing.t.Picture, thing.Who, places[orders[page % 3][i]], new(At(page, true) + i * 70 - 70, -360))).ToArray())];
        // Five nodes a page, in page order. Names come back on later pages (the violin is on Jun's
        // and on Mei's), so a name alone doesn't tell which node is meant.
        part.itemObjs = [.. things.SelectMany(page => page)];
        // One page for each problem, in the same order. The first is visible from the start and
        // the others wait.
        part.pictures = [.. owners.Select((o, i) =>
        {
            var page = View(o.Where, 1.5f, i % 2 * 400 - 200, 60, [Stands(o.Who, At(i, true)), Stands(o.Other, At(i, false)), Plank(235, 62, 1300, 40, "#C98E5C"), Plank(235, -318, 1300, 40, "#C98E5C"), .. things[i]]).Bare();
            return i == 0 ? page : Later(page);
        })];
        return Scene(part, part.pictures);

        static Node Stands(string who, float x) => Friend(who, x, Pose.Stand, who is "mei" or "jun" ? .8f : .68f, -430);
        // The clear shape gives the thing its full square though only the children are seen. "img"
        // is the picture with a round photo of the owner, and "right" is a second, hidden picture
        // that flies to the owner. Moves counts from the thing's own centre, so at is taken off
        // home: the teapot at (-200, 230) with its home at (-600, -360) moves to (-400, -590).
        static Node Thing(string name, Sprite picture, string owner, Vector2 at, Vector2 home) => Group(name, at.X, at.Y, size, size,
            new Shape { Color = Color.Clear },
            Named("img", Group("", 0, 0, size, size, Pic(picture, 0, 0, size), Oval(98, -98, 204, 204, Color.White).With(Pic(Role.Of(owner).Head, 0, 0, 178)))),
            Later("right", Pic(picture, 0, 0, size).Moves(home.X - at.X, home.Y - at.Y, 0, .5f).Grows(.7f, 0, .5f)),
            WrongSign(190));
    }

    /// <summary>
    /// Tells one story around ten riddles. Each riddle has a scene before the answer and a list of
    /// what changes after it, and the figures that change are made up front so that both can name
    /// them.
    /// </summary>
    public Node V8()
    {
        // Keeps the duck's yellow coat and red boots the same in all its scenes; only place, pose
        // and size differ.
        static Node InARaincoat(float x, Pose pose, float size = 1.15f, float y = -430) => Friend("duck", x, pose, size, y).Dressed("#FFD23F", "#FFD23F", shoes: "#E5484D");
        // Each of these nodes stands in a riddle's first scene and is handed to Gone in its
        // second, so it must be one shared instance; a new Friend there would leave the old figure
        // standing. Grandpa is joined with the two blue boxes he sits on, and they go when he
        // does. The bag is separate from the duck, so that riddle needs two calls to Gone.
        Node grandpa = AsOne(Box(-200, -60, 460, 620, 90, "#4C7FD1", "#365FA8"), Box(-200, -300, 540, 230, 50, "#5B8FE0", "#416DB8"), Grandpa(-200, Pose.Sit, 1.25f, -380).Feels(Feeling.Sad)), owl = Friend("owl", -200, Pose.Shrug, 1.4f, -430),
            dad = Friend("dad", -430, Pose.Shoulders, 1.05f, -430).Feels(Feeling.Worried), mum = Friend("mum", -430, Pose.Shrug, 1.05f, -430).Feels(Feeling.Worried),
            panda = Friend("panda", -430, Pose.Wave, 1.2f, -430).FacingRight(),
            duck = InARaincoat(-430, Pose.Jump), bag = Pic("🧳", 170, -110, 620).Floating(), fox = Friend("fox", -330, Pose.Hold, 1.35f, -430, "🧳").Feels(Feeling.Shy),
            driver = Friend(Driver, -330, Pose.Point, 1, -430).FacingRight(), rabbit = Friend("rabbit", -160, Pose.Shoulders, 1.2f, -430).Feels(Feeling.Sad),
            bear = Friend("bear", -160, Pose.Shoulders, 1.2f, -430).Feels(Feeling.Tired);
        // First come the ten riddles, then three pictures for the opening, three for the ending
        // and the last view at sea. In a riddle the first name must equal the second argument of
        // Ask; the third is a hint. The after list holds only changes, so what isn't passed to
        // Gone stays: the duck is still there when the fox has bowed. In the opening, six things
        // start 260 apart from -660 to 640 and fly up to 330 and 230 by turns, turning in opposite
        // directions.
        return new C6_L17_V8().Of(Place.Station,
            [
                ("walking stick", Stick, Ask("Grandpa can't stand up.", "walking stick", "It's his third leg."), View(Place.Bus, Mood.Day, 1.5f, grandpa), [Gone(grandpa), Grandpa(-200, Pose.Hold, 1.1f, holds: Stick).Feels(Feeling.Happy)]),
                ("newspaper", Daily, Ask("Owl wants to read all the way, page by page.", "newspaper", "It's big, and it's paper."), View(Place.Bus, 1.8f, 300, 40, owl), [Gone(owl), Friend("owl", -430, Pose.Eyes, 1.2f, -430), Newspaper("NEWS", "🐼", 100, -20, 460)]),
                ("wallet", Wallet, Ask("Dad wants to pay for his ticket.", "wallet", "His money sleeps in it."), View(Place.Bus, 1.6f, -300, dad),
                    [Gone(dad), Friend("dad", -430, Pose.Hold, 1.05f, -430, Wallet).Feels(Feeling.Happy), Pic("🎫", 150, 0, 460), Pic("🪙", -300, -100, 150).Moves(150, -40, .2f, .7f)]),
                ("keys", Keys, Ask("Mum is home, but she can't get in!", "keys", "They go \"jingle\"."), View(Place.Street, 1.5f, 200, 40, mum),
                    [Gone(mum), Near("open door", 130, -40, 860), Friend("mum", -430, Pose.Cheer, 1.05f, -430), Friend("🐈", 130, Pose.Wave, 1, -430)]),
                ("glasses", Glasses, Ask("Panda is saying hello to a postbox!", "glasses", "He can't see well."),
                    View(Place.Street, 1.4f, -200, 40, Pic("📮", 170, -110, 640).Floating(), panda),
                    [Gone(panda), Wears(Friend("panda", -430, Pose.Mouth, 1.2f, -430), "round glasses")]),
                ("mine", PictureOf("mine"), Ask("A duck in a raincoat is jumping up. \"It's …!\"", "mine", "The duck wants its own suitcase."), View(Place.Station, Mood.Day, 1.6f, bag, duck),
                    [Gone(duck), Gone(bag), InARaincoat(0, Pose.Hug, 1.35f), Pic("🧳", 0, -250, 430), Pic("❤️", -230, 300, 190).Comes(.6f)]),
                ("yours", PictureOf("yours"), Ask("Sorry! Here you are, it's …", "yours", "He's giving it back."),
                    View(Place.Station, 1.5f, 300, fox, InARaincoat(260, Pose.Mouth)),
                    [Gone(fox), Friend("fox", -430, Pose.Bow, 1.25f, -430).FacingRight(), Pic("🧳", -200, -160, 300).Moves(20, -280, .1f, .6f)]),
                ("whose", Whose, Ask("The driver has found one more boot. What does he ask?", "whose", "He wants to know who."),
                    View(Place.Station, 1.7f, -300, 40, driver, Pic("old-boot", 200, -170, 560)),
                    [Gone(driver), Friend(Driver, -330, Pose.Laugh, 1, -430), Friend("mouse", 200, Pose.Wave, .8f, -20).Meant()]),
                ("umbrella", "☂️", Ask("Drops are falling on the duck. It loves them, but Rabbit doesn't!", "umbrella", "Open it over your head."),
                    View(Place.Street, Mood.Rain, 1.4f, 0, 40, rabbit, InARaincoat(300, Pose.Dance)),
                    [Gone(rabbit), Friend("rabbit", -160, Pose.PointUp, 1.2f, -430, "☂️").Feels(Feeling.Happy)]),
                ("hat", "👒", Ask("The sun is hot! What can Bear put on his round head?", "hat", "It sits on his head."), View(Place.Beach, 1.4f, 200, 40, bear), [Gone(bear), Pic("☀️", 330, 240, 360), Friend("bear", -160, Pose.Cheer, 1.2f, -430, wears: "👒")]),
            ],
            [
                ("The bus has stopped suddenly!", View(Place.Bus, Mood.Day, 1.2f, new[] { ("grandpa", -450f), ("mum", 60), ("owl", 560) }.Select(who => Friend(who.Item1, who.Item2, Pose.Jump).Feels(Feeling.Surprised).Turns(32, .3f, .5f)))),
                ("Everything is flying through the air!", View(Place.Bus, 1.6f, 200,
                    [Friend("grandpa", -560, Pose.SitOnTheGround).Feels(Feeling.Surprised), Friend("mum", 30, Pose.SitOnTheGround).Feels(Feeling.Surprised), Friend("owl", 600, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Surprised),
                        .. new[] { Daily, Wallet, Keys, Glasses, Stick, Hat }.Select((t, i) => Big(t, -660 + i * 260, -100, 230).Moves(-640 + i * 260, i % 2 == 0 ? 330 : 230, .2f, .7f).Turns(i % 2 == 0 ? 200 : -160, .2f, 1.6f))])),
                ("\"Whose things are these?\" asks the driver.", View(Place.Bus, 1.5f, -200, Friend(Driver, -560, Pose.Shrug, 1.05f, -430), Pic(Daily, -60, -200, 360), Pic(Stick, 320, -180, 380), Pic(Wallet, 700, -200, 340))),
            ],
            [
                ("At the station there is one suitcase left.", View(Place.Station, Mood.Day, 1.5f, Pic("🧳", 0, -60, 760))),
                ("It goes \"Quack\".", View(Place.Station, 2.2f, 200, 40, InARaincoat(0, Pose.Wave, 1.6f, -560).Moves(0, -330, .3f, .4f), Pic("🧳", 0, -300, 900))),
                ("Five friends are looking at it.",
                    View(Place.Station, 1.3f, -200, InARaincoat(-60, Pose.Shrug, .85f, -230), Pic("🧳", -60, -270, 420), Friend("fox", -760, Pose.Mouth, 1),
                        Friend("rabbit", -430, Pose.Mouth, .95f), Friend("pip", 290, Pose.Mouth, .95f), Friend("bear", 545, Pose.Think, .9f), Friend(Driver, 800, Pose.Shrug, .75f))),
            ],
            View(Place.Sea, 1.3f, 0, 40,
                AsOne(Pic("🧳", 0, -160, 860).Floating().Turned(90), InARaincoat(0, Pose.Wave, 1, -30)).Bobs(0, 30, .2f, 1).Bobs(0, 30, 1.4f, 1),
                Flat("wave", 0, -420, 1960, 420, "#3FA3E8", 0), Pic("flying-gull", -560, 300, 300)))
            .Ends("pip", "Now the suitcase is a boat. Goodbye, Duck!");
    }
}
