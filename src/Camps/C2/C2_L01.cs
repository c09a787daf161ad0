/*
 * Holds what the whole lesson shares, its words, places, pictures and ways to dress a friend, and
 * the stages V2, V4 and V8. The stages find a thing by the Text of its word, and V4 goes by the
 * order of Words as well. V2 lets the player find things in the snow, V4 has them brought by
 * chairs to a train, and V8 asks about things that hang on a line. In all three a thing has one
 * picture that waits and another that plays, and InBoots, PutOn and Loose change the nodes they
 * are given and hand them back.
 */
namespace Kestova.Camps;

/// <summary>Warm clothes, and a train into the snow.</summary>
public sealed partial class C2_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Boots on, all aboard!", "👢");

    /// <summary>
    /// The places stand in the order of the stages: the second is the snow of V2, the sixth the
    /// living room where V6 begins, the seventh the camp site of V7.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Station,
        Place.Snow,
        Place.Station,
        Place.Hills,
        Place.Snow,
        Place.LivingRoom,
        Place.CampSite,
        Place.Snow,
    ];

    public override string[] Hosts => ["pip", "fox"];

    /// <summary>
    /// Gloves, Boots and Shoes show a single one, as InBoots needs a picture for each foot. The
    /// words use the pairs from PaintPairs.
    /// </summary>
    const string TheCap = "🧢", TheCoat = "🧥", TheScarf = "🧣", Gloves = "🧤", Boots = "👢", Shoes = "👟", Shorts = "🩳";

    /// <summary>
    /// Text is also the key in answers, spots and PutOn. V4 has chairs, riders and voices for these
    /// seven by number, so an eighth word would run past the end of its chairs.
    /// </summary>
    public override Word[] Words =>
    [
        new("cap", TheCap),
        new("coat", TheCoat),
        new("scarf", TheScarf),
        new("gloves", "pair of gloves"),
        new("boots", "pair of boots"),
        new("shoes", "pair of shoes"),
        new("shorts", Shorts),
    ];

    public override Phrase[] Phrases => ["I have a scarf.", "It's a coat.", "Put on your boots."];

    /// <summary>
    /// Runs at module load, before a word is drawn. The names are the same strings as in Words, so
    /// change them in both places.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintPairs()
    {
        Sprite.Paint("pair of gloves", 512, () => Group("", 0, 0, 512, 512, Pic(Gloves, -92, 0, 370), Pic(Gloves, 92, 0, 370).Mirrored()));
        Sprite.Paint("pair of boots", 512, () => Group("", 0, 0, 512, 512, Pic(Boots, -78, 0, 430), Pic(Boots, 78, 0, 430)));
        Sprite.Paint("pair of shoes", 512, () => Group("", 0, 0, 512, 512, Pic(Shoes, 35, 70, 430), Pic(Shoes, -35, -70, 430)));
    }

    /// <summary>
    /// Plurals end in s here and take no article: "scarf" gives "a scarf", and "boots" stays
    /// "boots". A singular such as "dress" would lose its article.
    /// </summary>
    static string It(string name) => name.EndsWith('s') ? name : $"a {name}";

    // Things to drag lie or hang there without cards.
    static Node Loose(Node things)
    {
        foreach (var home in things.Children)
        {
            // There are two shapes to clear, the home itself and the back of the card that lies in
            // it. The picture on the face stays.
            foreach (var card in new[] { home, home.Children[0]["back"] }) Uncovered(card);
            home.Children[0]["face"]["Image"].Scale = new(1.2f);
        }
        return things;
    }

    static void Uncovered(Node card)
    {
        // The card must have a Shape, or the next statement fails on null. The Shape stays and
        // only stops being seen.
        var shape = card.Get<Shape>()!;
        (shape.Color, shape.Border, shape.Shadow) = (Color.Clear, 0, 0);
    }

    /// <summary>Stands in boots, which are so high as a share of the friend.</summary>
    static Node InBoots(Node friend, float high = .35f)
    {
        // The boots are measured in shares of this height, so they fit a friend of any size. For
        // one who is 400 high and faces right, with high = .35, a boot is 140 big and the two
        // stand at x -24 and 48, y (.14 - .5) × 400 = -144.
        var tall = friend.Height;
        // This is read only once, so a friend has to be turned before he gets his boots.
        var ahead = friend.Get<Actor>()!.FacesRight ? 1 : -1;
        foreach (var foot in new[] { -.09f, .09f })
        {
            var boot = Pic(Boots, (foot + .03f * ahead) * tall, (.4f * high - .5f) * tall, high * tall);
            friend.Add(ahead > 0 ? boot : boot.Mirrored());
        }
        // His own shoes would show beside the boots, so they are made clear.
        return friend.Dressed(shoes: Color.Clear);
    }

    internal static Node PutOn(Node friend, string thing)
    {
        // Boots are pictures added to the friend, here .23 of his height and not .35. Other things
        // go to the Actor by name.
        if (thing == "boots") return InBoots(friend, .23f);
        friend.Get<Actor>()!.PutOn(thing);
        return friend;
    }

    // The wind has blown everything over the snow. But something is in it, or under it.
    public Node V2()
    {
        // These are functions because a thing is seen as it lies there and again in what plays,
        // and each needs a node of its own. The Playing calls repeat the places: if the cap moves
        // from -740, 290, its spot must move too.
        static Node Cap() => Pic(TheCap, -740, 290, 260);
        static Node Snowman(string how) => Pic(how, -440, -130, 540).Floating();
        static Node Scarf() => Pic(TheScarf, -240, -150, 270);
        static Node Coat() => Pic(TheCoat, 220, 130, 310);
        static Node Glove(float x, float turned, float size = 170) => Pic(Gloves, x, -60, size).Turned(turned);
        // The boots go on before the turn, so they turn with Fox and stick up out of the drift.
        static Node Legs() => Above(-260, InBoots(Friend("fox", 60, Pose.Stand, .85f, -20)).Turned(180));
        static Node Sledge() => Group("sledge", 800, -250, 0, 0, Pic("🛷", 0, -40, 340), Pic(Shorts, 0, 70, 250));
        var scene = HearAndTap(
        [
            Taught("cap", "It's a cap.", "It's for your head. Where is the cap?"),
            Taught("coat", "It's a coat.", "It's big and warm. Where is the coat?"),
            Taught("scarf", "It's a long scarf.", "What goes round your neck?"),
            Taught("gloves", "<by=🐧>I have two gloves.", "What do you put on your hands?"),
            Taught("boots", "I have boots for the snow.", "Where are my boots?"),
            Taught("shorts", "Oh! I have my shorts, too!", "And where are my shorts?"),
        ], Place.Snow).Living(
            // Somebody has borrowed it.
            Playing("cap", -740, 290, 260, 230, Cap(), Friend(Dyed("🐦", "#F2545B"), -740, Pose.Fly, .8f, 60).Moves(-420, 60, .1f, .7f), Cap().Moves(-420, 400, .1f, .7f)).Nearer(1.6f),
            Playing("coat", 220, 130, 270, 300, Coat(), Friend("owl", 220, Pose.Cheer, .66f, -25).Wears(Clothes.Coat).Feels(Feeling.Happy).Floating()).Nearer(1.7f, 30),
            // It is much longer than anybody thinks.
            Playing("scarf", -240, -150, 270, 270, AsOne(Snowman("snowman"), Scarf()),
                RoundTheFir("M -600 210 Q -380 330 -240 190"),
                Snowman("snowman gasps"),
                Scarf(),
                RoundTheFir("M -900 190 Q -740 290 -600 210"),
                RoundTheFir("M -860 30 Q -740 130 -620 50"),
                RoundTheFir("M -820 -120 Q -740 -40 -660 -100")).Nearer(1.5f),
            Playing("gloves", 530, -60, 290, 240,
                AsOne(Glove(450, 8), Glove(610, -8)),
                Friend("🐧", 530, Pose.Cheer, 1.15f, -330),
                Glove(300, -25, 260),
                Glove(760, 25, 260)).Nearer(1.6f, -60),
            // Somebody is in them.
            Playing("boots", 60, -170, 270, 280, AsOne(Legs(), Drift(60, -280, 800)),
                InBoots(Friend("fox", 60, Pose.Laugh, .8f, -350)).Feels(Feeling.Laughs)).Nearer(1.6f, 50),
            Playing("shorts", 800, -200, 290, 320, Sledge(), Sledge().Bobs(-190, -30, .1f, .45f), Friend("🐇", 800, Pose.Cheer, .55f, -110).Bobs(-190, -30, .1f, .45f),
                Friend("fox", 290, Pose.Cheer, .62f, -330).Feels(Feeling.Laughs)).Nearer(1.7f))
            .Lying(AsOne(
                Landscape(Place.Snow, 1.25f, 120, 60),
                Pic("scenery/fir snow", -740, -60, 800).Floating(),
                Pic("scenery/oak snow", 240, 80, 800).Floating(),
                Box(450, -160, 20, 150, 9, "#8A5A3C"),
                Box(610, -160, 20, 150, 9, "#8A5A3C"),
                Pic("scenery/fence snow", 540, -200, 620).Floating()));
        foreach (var thing in scene["Panel"].Children) thing["right"].Add(new SeenAlone());
        return scene;

        // Paths count y downwards and nodes count it upwards: the first piece ends at -240 190,
        // close to the scarf at -240, -150. The loops are 300, 240 and 160 wide, as the fir gets
        // narrower towards the top.
        static Node RoundTheFir(string way) => Stroke(way, 56, "#FF4A5E", "#D9233F");
    }

    // Everything comes down from the mountain by cable, three chairs at first. Whoever has brought something is glad to be rid of it.
    public Node V4()
    {
        const string line = "Load the train! Put one thing on each wagon.";
        const float zoom = 1.7f;
        var part = new C2_L01_V4
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            trainAudio = "tune@flute:E5+G5:0.4 -:0.2 E5+G5:1.2 -:0.4 C4:0.3 C4:0.3 C4:0.2 C4:0.2 C4:0.2 C4:0.2",
        };
        var wagons = paints.Select((paint, i) => Group($"wagon {i + 1}", -440 + i * 212, -130, 200, 330,
            new Shape { Color = Color.Clear },
            Later(Pic(TheCap, 0, 45, 165, new PopUp())),
            Group("body", 0, -65, 196, 130,
                new Shape { Color = paint.Lighter(.15f), Bottom = paint.Darker(.1f), Radius = 22 },
                Pill("band", 0, 26, 170, 16, Color.White.Fade(.6f))),
            Pill("wheel", -52, -135, 62, 62, "#3B4A66"), Pill("wheel", 52, -135, 62, 62, "#3B4A66"), Pill("hub", -52, -135, 24, 24, Color.Mist), Pill("hub", 52, -135, 24, 24, Color.Mist))).ToArray();
        PlacesFor(part, wagons);
        // The whole train is one problem with all the words in it, while V6 makes a problem for
        // each thing.
        part.problems = [Ask(line, $"{string.Join(' ', Words.Select(c => c.Text))},{string.Join(' ', wagons.Select(w => w.Name))}")];
        // The middle of each chair, by the number of its word. An x may come twice, because those
        // chairs belong to different stops. The thing lies 110 to the right and its rider sits 115
        // to the left: for the cap that is -310 and -535.
        float[] chairs = [-420, 120, 660, -150, 460, -150, 460];
        var homes = Loose(CardsToDrag(part, Words.Pictured(), 215, i => new(chairs[i] + 110, 300))).Children.ToArray();
        foreach (var (card, who) in part.dragItems.Zip(new[] { "🐿️", "owl", "mouse", "🐧", "rabbit", "🦔", "🐥" })) card._rightaudio = Spoken(card._rightdescription = $"I have {It(card._identifier)}.", who);
        var riders = Riders();
        Node Chair(int i)
        {
            // Both poses lie in the chair, and the two pieces on the card choose between them. A
            // number may be used only once, as it takes the nodes of that rider.
            var (waits, plays) = riders[i];
            part.dragItemList[i].With(new Brings { what = waits }, new Instead { of = plays });
            return AsOne(
                AsOne(new[] { -235, 235 }.Select(side => Cord("#5A5478", 9, new(side, 185), new(side, 500)))),
                AsOne(waits, plays),
                Plank(0, 185, 500, 30)).At(chairs[i], 0);
        }
        // Goes from the back to the front. The light colours the mountains and the wood, while the
        // sky comes as a picture for its hour. The rope runs at y 500, where the cords of the
        // chairs end.
        Node Stop(Color light, string sky, params int[] which) => AsOne(
            [
                Stretched(sky, 0, 170, 2000, 900),
                Lit(light, Stretched("scenery/mountains", 0, -20, 2300, 620)),
                Lit(light, Stretched("scenery/wood snow", 0, -200, 2000, 300)),
                Cord("#5A5478", 12, new(-1000, 500), new(1000, 500)),
                .. which.Select(Chair),
                .. which.Select(i => homes[i]),
            ]);
        part.cloudObj = Group("clouds", -700, 120, 0, 0,
            Pic("scenery/cloud", -60, 60, 300),
            Pic("scenery/cloud", 160, 190, 420),
            Pic("scenery/small cloud", 430, 90, 300));
        var train = Group("train", 0, 0, World.Width, World.Height, [Pic("🚂", -720, -110, 370), .. wagons]);
        // The train gains speed: 60 in the first second, 540 in the next and 1800 in the last 1.8.
        // The track finds the group above by its name "train", and Length is the time of the last
        // key.
        part.trainAnim = new Animator
        {
            First = "-",
            Motions = [new() { Name = "leaves", Length = 3.8f, Tracks = [Track.Of("train", Moves.X, (0, 0), (1, -60), (2, -600), (3.8f, -2400))] }],
        };
        // Each number from 0 to 6 stands here once. One left out would leave a thing that no stop
        // shows.
        Node[] stops = [Stop("#E4ECFF", "scenery/evening sky", 0, 1, 2), Stop("#FFC2D0", "scenery/evening sky", 3, 4), Stop("#8F93D8", "scenery/night sky", 5, 6)];
        var near = Group("near", 0, 0, World.Width, World.Height, new Node("railway") { With = { train, part.trainAnim } }.Fill());
        // Zoom and Up belong together. The wheels end at -130 - 135 - 31 = -296, and -296 × 1.7 +
        // 168 is about -335, which is on the rail between -346 and -330.
        return Scene(part,
            new LoadedInTurn { Stops = stops, At = [500, -400, -1120], Wagons = wagons, Train = near, Zoom = zoom, Up = 168 },
            AsOne(stops),
            AsOne(SideBySide(3, 760).Select(x => Pic("scenery/stone bridge", x, -530, 780))),
            Pill("rail", 0, -338, 1960, 16, "#6E7A8C"),
            near,
            part.cloudObj);
    }

    // The hour's light lies on it.
    static Node Lit(Color light, Node piece)
    {
        piece.Get<Picture>()!.Color = light;
        return piece;
    }

    // Who sits beside each thing, and what they do without it.
    static (Node Waits, Node Plays)[] Riders()
    {
        // The plank of a chair is 30 thick around y 185, so its top is at 200, and 198 sets the
        // riders on it.
        const float x = -115, seat = 198;
        static Node Sits(string who, float size = .62f) => Friend(who, x, Pose.Sit, size, seat);
        static Node Does(string who, Pose pose, Sprite? holds = null) => Friend(who, x, pose, .62f, seat, holds);
        return
        [
            (Sits("🐿️"), Does("🐿️", Pose.Hold, "🌰")),
            (Sits("🦉"), Does("🦉", Pose.Cheer).Moves(80, 225, .1f, .8f)),
            (Sits("🐁", 1), Friend("🐁", x, Pose.Jump, 1, seat).Bobs(190, 30, .1f, .5f)),
            (Sits("🐧"), Does("🐧", Pose.Cheer).Turns(360, .1f, .8f)),
            (Sits("🐇"), Does("🐇", Pose.Jump).Bobs(0, 70, .1f).Bobs(0, 70, .8f)),
            (Sits("🦔"), Does("🦔", Pose.Sleep)),
            (Sits("🐥"), Does("🐥", Pose.Jump).Moves(130, 235, .1f, .8f)),
        ];
    }

    // Everything dries on the line, at each stop of the way home. Whatever is found is worn at once.
    public Node V8()
    {
        // Pegs hold it. Boots and shoes stand below the line.
        static Node Hangs(string name, float x, params IEnumerable<IPiece?> then)
        {
            // The sign of y decides about the pegs: boots and shoes are below 0 and get none. The
            // cap is narrow, so its pegs are 30 from its middle and not 75.
            var (y, size) = name switch { "boots" => (-200, 450), "shoes" => (-240, 420), "gloves" => (95, 430), "cap" => (130, 390), _ => (85, 400) };
            return Spot(name, x, y, 420, 400, AsOne(
                [
                    Pic(PictureOf(name), x, y, size).Floating(),
                    .. y < 0 ? [] : new[] { -1, 1 }.Select(side => Box(x + side * (name == "cap" ? 30 : 75), 240, 24, 84, 9, "#FFD36B", "#E39A3B")),
                ]), then);
        }
        // The right one hangs between two others.
        static QuestionPage On(string line, string right, string one, string other, Backdrop stop, Node waits, params IPiece?[] then) => new(line, right, View(stop, 1.3f, 0, 60,
        [
            Cord("#B9683F", 10, new(-480, 290), new(230, 240), new(1000, 290)),
            waits,
            .. Among(right, NextQuestion(), one, other).Select((name, i) => Hangs(name, -200 + i * 470, name == right ? [new Instead { of = waits }, .. then] : [])).OrderBy(spot => spot.Name == right),
        ]));
        // Place and size are the same in each pose, so it looks like one Fox who changes when the
        // playing figure takes over from the waiting one. With no clothes named, he stays as he
        // is.
        static Node Fox(Pose does, params string[] wears) => Dressed(Friend("fox", -680, does, 1.2f, Feet).FacingRight(), wears);
        static Node Pip(Pose does, params string[] wears) => Dressed(Friend("pip", -680, does, 1.35f, Feet).FacingRight(), wears);
        // The first clue calls the scarf red, so this colour has to stay red.
        static Node Band(string way) => Stroke(way, 64, "#FF4A5E", "#D9233F");

        // Ten questions for seven words: scarf, cap and coat come twice, with a new clue. The
        // fifth begins the dusk and the eighth the night. On hangs the things at x -200, 270 and
        // 740 and gives what plays only to the right one, which it adds last. The two wrong words
        // must not fit the clue, so the one about shoes has no boots beside them.
        var quiz = AskOnPages(Place.Snow, "pip",
            On("It's red, and it's very long.", "scarf", "cap", "coat", new(Place.Station, Mood.Snow), Pip(Pose.Ask),
                Band("M -680 60 Q -300 -120 100 60 T 1000 -40"), Pip(Pose.Cheer, "scarf"), Friend("🐧", 200, Pose.Cheer, 1, Feet)),
            On("The sun is in my eyes!", "cap", "gloves", "boots", new(Place.Hills, Mood.Snow), Fox(Pose.Ask),
                Fox(Pose.Cheer, "cap"), Pic("☀️", -400, 340, 300).Comes(.1f).Turns(90, .1f, 1.4f)),
            On("<by=pip>Let's throw snow! My hands need …", "gloves", "scarf", "shorts", new(Place.Snow), Pip(Pose.Shoulders),
                Dressed(Friend("pip", -680, Pose.Throw, 1.35f, Feet, "⚪").FacingRight(), ["gloves"]), Oval(-500, 60, 130, 130, "#FFFFFF", "#C9DBF2").Moves(-180, 60, .3f, .4f), Friend("fox", -60, Pose.Fall, 1.1f, Feet).Feels(Feeling.Surprised)),
            On("Brrr! My knees are cold in these.", "shorts", "coat", "gloves", new(Place.River, Mood.Snow), Fox(Pose.PointUp),
                InShorts(Friend("fox", -560, Pose.Cheer, 1.3f, -400)).Feels(Feeling.Laughs), Friend("🐧", 100, Pose.Laugh, 1.1f, Feet)),
            On("One of them is Mouse's bed.", "boots", "cap", "shorts", Dusk(Place.Farm), Friend("mouse", -680, Pose.WakeUp, 1.4f, Feet).Feels(Feeling.Tired),
                Friend("mouse", -570, Pose.Stand, 1.5f, -140, wears: "nightcap").Feels(Feeling.Asleep).Floating(), Pic(Boots, -500, -190, 560).Floating().Wobbles(4, .2f).Wobbles(4, 1), Pic("💤", -330, 330, 200).Comes(.3f)),
            On("It's very big. Mouse and Pip are in it, too!", "coat", "shoes", "scarf", Dusk(Place.Hills), Fox(Pose.Shoulders),
                InOneCoat().At(-480, -370).Sized(.8f).Wobbles(4, .2f).Wobbles(4, 1)),
            On("They are for my feet. Not in the snow!", "shoes", "gloves", "cap", Dusk(Place.Street), Fox(Pose.Ask),
                Fox(Pose.Run), Pic(Shoes, -330, -350, 260).Moves(60, -350, .1f, 1.4f).Bobs(0, 70, .2f), Pic(Shoes, -560, -350, 260).Moves(-160, -350, .1f, 1.4f).Bobs(0, 70, .5f)),
            On("<by=bear>My neck is cold! I need something long.", "scarf", "boots", "shorts", Dark(Place.Forest), Friend("bear", -680, Pose.Shoulders, 1.25f, Feet),
                Friend("bear", -560, Pose.Laugh, 1.3f, Feet), Band("M -735 110 Q -560 40 -385 110"), Band("M -740 50 Q -560 -20 -380 50"), Band("M -725 -10 Q -560 -80 -395 -10"), Band("M -700 110 Q -760 190 -710 290")),
            On("It's blue, and it's for my head.", "cap", "coat", "gloves", Dark(Place.Snow), Fox(Pose.Ask),
                Fox(Pose.Stand, "cap"), AsOne(Enumerable.Range(0, 2).Select(i => Pic(TheCap, -670, 330 + i * 90, 250).Comes(.2f + i * .3f))).Wobbles(5, .9f)),
            On("It's big and warm, and it has two long arms.", "coat", "shoes", "cap", Dark(Place.Park), Fox(Pose.Shoulders),
                Friend("fox", -560, Pose.Stand, 1.25f, Feet).OnFace(Pic(TheCap, 0, 0, 0), -.2f, 1.15f), Pic(TheCoat, -560, -275, 760).Wobbles(4, .3f).Wobbles(4, 1)));
        return WithCounter(quiz, View(Dark(Place.Station), 1.4f, -200, 60,
                Pic("🚂", 560, -60, 760),
                InOneCoat().At(-330, -350).Sized(.85f).Wobbles(3, .4f).Wobbles(3, 1.3f)))
            .Ends("pip", "All aboard! We're going home!");
    }
}
