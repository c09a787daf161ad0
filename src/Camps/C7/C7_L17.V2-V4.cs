/*
 * Builds the stages that teach the words, make the offers and ask the picture quiz, and keeps the
 * castle hall and the costume list for later stages. V2 matches words, backdrops and pictures by
 * position, so its three lists of six must stay in one order. V3 makes its part first, lets
 * Offer.Choose build the scene around it, and only then gathers the buttons under one panel. V4
 * makes each question a page through its local Asked. Party and SizeOf shape the figures in
 * costumes, which V8 reads by index, and Hall is the backdrop for V7 and the end of V5.
 */
namespace Kestova.Camps;

// Behind every door somebody offers something, and under every sheet is somebody else.
public sealed partial class C7_L17
{
    /// <summary>
    /// The height comes second here, as it does for Pic, while Friend takes pose and size before
    /// it. Swapping y and size still compiles, since both are floats.
    /// </summary>
    static Node Spider(float x, float y, float size, Pose pose = Pose.Stand) => Friend("🕷️", x, pose, size, y).Floating();

    // A sheet that speaks: its mouth is round, or it smiles.
    static Node Spook(float x, float y, float size, bool smiles = false) => Group("spook", x, y, size, size,
        Pic(Sheet, 0, 0, size),
        smiles ? Stroke($"M 0 0 Q {size * .1f:0} {size * .1f:0} {size * .2f:0} 0", size * .03f, "#24406B").At(-size * .1f, size * .06f) : Oval(0, size * .02f, size * .09f, size * .12f, "#24406B"));

    // Who has a name shows what is under the costume.
    public Node V2() => NameThem([new(Place.Street, Mood.Night), new(Place.Street, Mood.Night), new(Place.Forest, Mood.Night), new(Place.Street, Mood.Night), new(Place.Castle, Mood.Night), new(Place.Bedroom, Mood.Night)],
    [
        // Doors and parcels are shut until the word is there.
        Taught("pumpkin", "The farmer's biggest orange ball.", "It's round, and it grows on a farm. What is it?") with { Picture = "📦" },
        Taught("ghost", "Two eyes in a white sheet. And whose feet are these?", "Knock, knock! It's white, and it has no feet.") with { Picture = "🚪" },
        Taught("witch", "She parks her broom at the door.", "Knock, knock! She has a black hat, and she can fly.") with { Picture = "🚪" },
        Taught("costume", "<by=panda>Today I'm somebody else.", "Wear it, and nobody knows you. What is it?") with { Picture = "📦" },
        Taught("cobweb", "A cobweb is a spider's washing line.", "It's thin and sticky, and flies don't like it.") with { Picture = "📦" },
        Taught("scary", "Look beside the shadow. It's only me!", "It's dark, and something is moving! That's …") with { Picture = "🚪" },
    ],
        AsOne(Friend("fox", 0, Pose.Cheer, .46f, -112), Pic(Pumpkin, 0, -40, 150)),
        Small(0, 10, 230).Wobbles(6, .3f),
        AsOne(Pic("🚪", 125, 20, 280), Pic("🧹", 75, -25, 190).Turned(12), Friend("rabbit", -75, Pose.Wave, .52f, -120, wears: Hat)),
        Friend("panda", 0, Pose.Cheer, .46f, -112, wears: PiratesHat),
        AsOne(Pic(Cobweb, 0, 30, 250), Spider(0, -70, .35f, Pose.Wave), Pic("🧦", -80, 70, 70), Pic("🧦", 80, 70, 70)),
        AsOne(ShadowOf(Doing("mouse", Pose.Cheer), 300).At(-130, 25), Friend("mouse", 70, Pose.Hold, .5f, -112, "🔦")));

    /// <summary>
    /// Each offer is written in one order: the question and its picture, then the line and pictures
    /// after a yes, then the line and pictures after a no. With the first one, "Yes, please." leads
    /// to a nose as red as the sweet, and "No, thank you." to a ghost that swallows it. Both
    /// endings need their own pictures, so a new offer takes five values.
    /// </summary>
    public Node V3()
    {
        // The backdrop is fixed to the street at night. That is why the flight with the witch
        // builds its own group of the same name and size: it needs the hills and a zoom of its
        // own.
        static Node Seen(params IEnumerable<IPiece?> with) => Group("seen", 0, 0, World.Width, World.Height, SentenceStages.AboveWords(new(Place.Street, Mood.Night), with));
        // Door gives back many nodes, so they are spread into the list. At -480 the house reaches
        // out to the left, which leaves the right side free for the thing on offer, around x 430.
        // The thing comes last, so it lies in front of the house and the small ghost.
        static Node Offered(Node? thing, Pose pose = Pose.Point, Sprite? holds = null) =>
            Seen([.. Door(-480, Friend("grandma", -480, pose, 1, holds: holds)), Small(-60, -190, 300), thing]);
        // The part is kept in a variable because it is needed twice: Offer.Choose builds the scene
        // with it, and afterwards its panel and buttons are rearranged. That second step reads
        // quizPanel and btnsList, so it can't move above the call to Offer.Choose.
        var part = new C7_L17_V3().Then("Knock, knock! What do you say?");
        var scene = Offer.Choose(part, Place.Street, "Yes, please.", "No, thank you.",
            new("Would you like a sweet?", Offered(AsOne(Table(430, Ground, 560, 230), Pic("🍬", 430, 10, 300)), Pose.Hold, "🍬"),
                "Here you are. It's as red as your nose!",
                [Seen(Friend("jun", 0, Pose.Hold, 1.15f, holds: "🍬").OnFace(Pic("🔴", 0, 0, 0), .1f, .2f))],
                "Then the ghost can eat it. Gulp!", [Seen(Spook(0, 0, 760, smiles: true), Pic("🍬", 0, -180, 260).Wobbles(9, .3f))]),
            new("Would you like some pumpkin soup?", Offered(AsOne(Table(430, Ground, 560, 230), Pic("soup", 430, 0, 330)), Pose.Hold, Pumpkin),
                "Mmm! Now you have an orange moustache.",
                [Seen(Friend("mei", 0, Pose.Cheer, 1.3f, -460).OnFace(Pic("soup on a lip", 0, 0, 0), .2f, .62f), Table(560, Ground, 440, 130), Pic("soup", 560, -100, 330))],
                "Then Bear can have two plates.",
                [Seen(Friend("bear", 0, Pose.Eat, 1.05f, holds: "🥄"), AsOne(new[] { -540, 540 }.Select(x => AsOne(Table(x, Ground, 460, 130), Pic("soup", x, -85, 380)))))]),
            new("Would you like a spider for your hat?", Offered(AsOne(Table(430, Ground, 560, 230), Pic("🎩", 430, 10, 300), Spider(430, 140, .6f, Pose.Wave).Meant()), Pose.Hold, "🎩"),
                "She's called Susan, and she tickles.", [Seen(Friend("jun", 0, Pose.Laugh, 1.05f, wears: "🎩"), Spider(330, -340, .7f, Pose.Cheer))],
                "Then Susan the spider can sit on Fox.",
                [Seen(Friend("fox", 0, Pose.Shoulders, 1).Feels(Feeling.Surprised), Spider(560, 100, .45f, Pose.Wave).Moves(0, 225, .3f, 1.2f).Meant())]),
            new("Would you like to fly with the witch?", Offered(AsWitch(430, 1.05f, Pose.Wave)),
                "Hold on! There's a cat at the back.",
                [
                    Group("seen", 0, 0, World.Width, World.Height, View(Place.Hills, Mood.Night, 1.3f, 0, -60,
                        Pic("🌕", 560, 300, 260),
                        Group("flight", -300, 60, 0, 0,
                            Friend("black cat", -260, Pose.Sit, .6f, -40),
                            Friend("jun", 10, Pose.Sit, .7f, -200).FacingRight().Feels(Feeling.Happy),
                            Friend("rabbit", 240, Pose.Sit, .75f, -205, wears: Hat).FacingRight(),
                            // They sit astride it.
                            Pic("🧹", 0, -60, 760).Turned(-55)).Meant().Moves(160, 130, 0, 3.5f))),
                ],
                "She has sent you a postcard from the moon.", [Seen(Postcard(Place.Space, "Hello from the moon!", 0, 20, 900), Friend("rabbit", 230, Pose.Wave, .5f, -70, wears: Hat).Floating().Meant(), Pic("🧹", -250, 110, 260))]),
            new("Would you like a cobweb on your door?", Offered(AsOne(Near("cottage", 480, 0, 760), Pic(Cobweb, 480, -90, 330)), Pose.Hold, Cobweb),
                "Now you can catch letters with it.",
                [
                    Seen(Near("door", 0, 20, 720), Pic(Cobweb, 0, 60, 520),
                        Pic("✉️", 700, 330, 190).Moves(-60, 160, .2f, .8f),
                        Pic("💌", -700, 200, 190).Moves(80, -30, .8f, .8f)),
                ],
                "The spider is packing her suitcase.", [Seen(Spider(-160, -340, 1.2f).Moves(130, -340, 1, 2), Pic("🧳", 330, -200, 300).Moves(620, -200, 1, 2))]),
            new("Would you like to be a real ghost?", Offered(Pic(Sheet, 430, -70, 520)),
                "Hello? Where are you?",
                [Seen(Pic("🧢", 160, 260, 260), Pic("jumper", 160, 20, 380), Pic("👖", 160, -190, 270), Pic("👟", 90, -330, 130), Pic("👟", 230, -330, 130), Friend("fox", -430, Pose.Think, 1))],
                "Good. Then we can see your smile.", [Seen(Friend("mei", -260, Pose.Cheer, 1.15f), Friend("jun", 260, Pose.Cheer, 1.15f))]));
        // They come when the question has been heard.
        var panel = part.btnsPanel = part.quizPanel!.Add(Later(Group("buttons", 0, 0, 0, 0)));
        // Under one panel the buttons come and go together. C7_L17_V3 shows the panel in OnFrame
        // once HasTold() is true, and hides it in ClickRightItem and ClickWrongItem before the
        // answer is played. A button left outside the panel would miss both. btnsPanel has to be
        // set as well, since those methods use it without a null check.
        foreach (var button in part.btnsList) button.MoveUnder(panel);
        return scene.In(Mood.Night);
    }

    // A costume hangs on it, and a cobweb in it.
    static Node OnARail(string what, float x) => AsOne(
        AsOne(new[] { -265, 265 }.Select(side => Box(x + side, -60, 22, 570, 10, "#D39A68", "#8A5A3C"))), Box(x, 215, 570, 24, 12, "#E0A566", "#A9704A"), Pic(PictureOf(what), x, -60, 560));

    /// <summary>
    /// Six questions, one for each word of the lesson. A page shows three pictures to choose from,
    /// and after the answer a closer scene that acts out the reply. The right picture stands
    /// second, first, third, second, third and second, so its place gives nothing away.
    /// </summary>
    public Node V4()
    {
        // Zip gives each of the three words a place, 610 apart, so the 560 wide spots leave a gap
        // of 50 between them. It stops at the shorter list: a fourth word would vanish without an
        // error. The answer must be among the three, spelt the same, because each spot is named
        // after its word. The switch picks the drawing: the witch is larger, costume and cobweb
        // hang on a rail, and the others are plain pictures.
        static QuestionPage Asked(Place place, float zoom, string line, string answer, string reply, string[] three, Node then) => new QuestionPage(line, answer, View(place, Mood.Night, zoom, 0, 40, three.Zip(SideBySide(3, 610), (what, x) =>
            Spot(what, x, -60, 560, 560, what switch { "witch" => Pic(Witch, x, -10, 660), "costume" or "cobweb" => OnARail(what, x), _ => Pic(PictureOf(what), x, -60, 560) }, []))).Bare(), reply).Then(then);
        // The arguments of each page are the place and its zoom, the question, the answer, the
        // reply, the three words and the scene that follows. In the first scene the cut curtain is
        // made of five strips whose height is 430 - |i - 2| * 30, which gives 370, 400, 430, 400
        // and 370, so the hem is longest in the middle. Spots and scenes are built anew for each
        // page and share no nodes.
        return AskOnPages(Place.Castle, "owl",
            Asked(Place.Bedroom, 1.6f, "Put it on, and you are a pirate. What is it?", "costume", "My costume is made of an old curtain.", ["pumpkin", "costume", "ghost"],
                // One half still hangs there.
                Close(Place.Bedroom, Mood.Night, Box(360, 60, 700, 620, 20, "#FFFFFF", "#D9E4F1"), Box(360, 60, 620, 540, 10, "#2B3A78", "#4B5FA8"), Pic("🌙", 260, 150, 190), Box(360, 400, 900, 26, 13, "#C98E5C"),
                    AsOne(SideBySide(3, 90).Select(x => Box(700 + x, 40, 96, 720, 30, "#FF8FB8", "#E0648F"))), AsOne(SideBySide(5, 100).Select((x, i) => Box(-430 + x, -130, 108, 430 - Math.Abs(i - 2) * 30, 30, "#FF8FB8", "#E0648F"))),
                    Friend("owl", -430, Pose.Cheer, 1.35f, wears: PiratesHat)).Bare()),
            Asked(Place.Castle, 1.3f, "It's as thin as a hair, and it's a spider's home.", "cobweb", "There's a cobweb between the two lamps.", ["cobweb", "witch", "costume"],
                Close(Place.Street, Mood.Night, Near("street lamp", -560, 60, 900), Near("street lamp", 560, 60, 900), Pic(Cobweb, 0, 60, 860), Spider(0, -60, .9f, Pose.Cheer))),
            Asked(Place.Hills, 1.3f, "She needs no car and no bus, because she has a broom.", "witch", "The witch can't find her other shoe.", ["ghost", "scary", "witch"],
                Close(Place.Forest, Mood.Night, Friend("rabbit", -430, Pose.Shrug, 1.25f, wears: Hat).Dressed(shoes: "#4A3B6B", otherShoe: "#F4EEFA"), Friend("black cat", 360, Pose.Sleep, 1.1f, -90).Floating().Meant(), Pic("👟", 380, -190, 620))),
            Asked(Place.Street, 1.6f, "It smiles at the door, and there's a candle in it.", "pumpkin", "Two eyes, a big mouth and a candle: hello, pumpkin!", ["witch", "pumpkin", "ghost"],
                Close(Place.Kitchen, Mood.Night, Oval(-200, -60, 1150, 950, "#FFE27A40"), Pic(Pumpkin, -200, -60, 800), Friend("bear", 560, Pose.Hold, 1.2f, holds: "🥄").Feels(Feeling.Proud))),
            Asked(Place.Castle, 1.6f, "It goes through walls, and it says \"Boo!\"", "ghost", "The ghost is ironing its best sheet.", ["witch", "cobweb", "ghost"],
                Close(Place.LivingRoom, Mood.Night, Spook(-500, -10, 640, smiles: true), Table(300, Ground, 1000, 300, "#9CC9EA"), Pic(Sheet, 420, 70, 420).Turned(90),
                    AsOne(Cut("M -160 60 L 150 60 L 150 -10 Q 10 -70 -160 60 Z", 12, "#FF7078", "#C4323F"), Box(40, 46, 200, 40, 20, "#3B4A66")).At(40, 80).Moves(260, 80, .1f, .8f).Moves(60, 80, 1, .8f), Pic("smoke", 520, 330, 230).Comes(.6f))),
            Asked(Place.Cave, 1.45f, "It makes your hair stand up. Which word is it?", "scary", "Mouse's shadow is a bit scary.", ["pumpkin", "scary", "costume"],
                Close(Place.Cave, Mood.Night, Box(0, 60, 2000, 1200, 0, "#4A3D70", "#2A2145"), Oval(-330, 60, 1150, 1000, "#FFD97A50"), Oval(-330, 60, 900, 800, "#FFD97A80"),
                    Pic("stairs", 620, 20, 900), AsOne(Enumerable.Range(0, 3).Select(_ => ShadowOf(Doing("mouse", Pose.Cheer), 900).At(-430, 40))),
                    Friend("mouse", 130, Pose.Hold, 1.25f, holds: "🔦"))));
    }

    // Inside the castle.
    static Node Hall(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(Place.Castle, Mood.Night, zoom, x, y,
        [
            Stretched("scenery/castle hall", 0, 0, 2000, 1125).Lit("#C9B8F0"), Pic(Cobweb, -840, 430, 330), Pic(Cobweb, 860, 430, 280),
            .. new[] { -860, 870 }.Select(x => AsOne(Oval(x, -40, 420, 420, "#FFC45A40"), Pic("🕯️", x, -120, 260))), .. with.Select(piece => piece is Node someone ? someone.Shining() : piece),
        ]);

    /// <summary>
    /// One costume and whoever wants it. V8 joins Costume and Who with a comma to make the answer,
    /// so neither may contain one. Look is a function and not a node because V8 needs the picture
    /// twice, once on the friend's place and once on the page seen from close by, and each call
    /// builds new nodes for it.
    /// </summary>
    sealed record Dressed(string Costume, Sprite Picture, string Who, string Line, string Reply, string Hint, Func<Node> Look);

    /// <summary>
    /// The figure stands at the origin with its feet at height 0, and the looks in costumes place
    /// their hats, wings and noses from there. V8 relies on that when it hangs a look at -235 in a
    /// place, or enlarges it 1.6 times for the near page.
    /// </summary>
    static Node Party(string who, Pose pose = Pose.Cheer, Sprite? holds = null, Sprite? wears = null) =>
        Friend(who, 0, pose, SizeOf(who), 0, holds, wears);

    /// <summary>
    /// The mouse is drawn larger than the others. V8 uses the same size for the friend without a
    /// costume, so nobody grows or shrinks when the costume goes on.
    /// </summary>
    static float SizeOf(string who) => who == "mouse" ? 1.15f : .86f;

    /// <summary>
    /// The index in this list is shared. V8 names each look after it, finds the near page by it,
    /// and pairs the entries with its ten places in this order, so a new costume needs a place at
    /// the same position. Each friend occurs once in the first five and once in the last five: the
    /// fox has 0 and 7, the mouse 1 and 5. The looks are only built when V8 calls them, not while
    /// the list is made. For the white sheet the look is the sheet alone, as nothing of the mouse
    /// is to be seen.
    /// </summary>
    static readonly Dressed[] costumes =
    [
        new("pumpkin", PictureOf("pumpkin"), "fox", "Fox wants to be round and orange.", "He's rolling down the street!", "Round and orange: that's a pumpkin.",
            () => AsOne(Party("fox"), Pic(Pumpkin, 0, 150, 340)).Turns(8, .1f, .3f).Turns(-8, .5f, .3f).Turns(0, .9f, .3f)),
        new("white sheet", Sheet, "mouse", "Mouse wants to say \"Boo!\" and float.", "Boo! How scary!", "A ghost wears a white sheet.",
            () => Pic(Sheet, 0, 180, 360)),
        new("witch's hat", Hat, "rabbit", "Rabbit wants to fly on a broom.", "Her ears fit in!", "The black hat is for the witch.",
            () => Party("rabbit", Pose.Stand, "🧹", Hat)),
        new("wings", "🦋", "bear", "Bear wants to sit on a flower.", "Poor flower!", "A butterfly needs wings.",
            () => AsOne(Pic("🦋", 0, 210, 440), Party("bear", Pose.Dance), Pic("🥀", 40, 25, 150))),
        new("pirate's hat", PiratesHat, "panda", "Panda is looking for gold at sea.", "Ahoy, Captain Panda!", "A pirate has a hat for the wind.",
            () => Party("panda", Pose.Point, wears: PiratesHat)),
        new("lion's mane", Mane, "mouse", "Again! Mouse wants to be the king of the animals.", "Roar! Squeak! Roar!", "The lion has long hair round his face.",
            () => AsOne(Party("mouse", Pose.Shout), Pic(Mane, 0, 300, 450))),
        new("cook's hat", "cooks-hat", "bear", "Bear would like to cook for all of us.", "It's soup with honey.", "A cook's hat is tall and white.",
            () => Party("bear", Pose.Hold, "soup", "cooks-hat")),
        new("space helmet", "space-helmet", "fox", "Fox wants to hop on the moon.", "Three, two, one … hop!", "There's no air up there. He needs the helmet.",
            () => Party("fox").OnFace(Pic("space-helmet", 0, 0, 0), -.04f, 1.08f)
                .Moves(0, 70, 0, .4f).Moves(0, 0, .4f, .4f).Moves(0, 70, .9f, .4f).Moves(0, 0, 1.3f, .4f)),
        new("crown", "👑", "rabbit", "Rabbit dreams of a castle.", "Good evening, Queen Carrot!", "A queen has a crown.",
            () => Party("rabbit", Pose.Hold, "🥕", "👑")),
        new("red nose", "🔴", "panda", "Panda wants to make everybody laugh.", "Ha, ha! It squeaks!", "A clown has a red nose.",
            () => Party("panda").OnFace(Pic("🔴", 0, 0, 0), .1f, .2f)),
    ];
}
