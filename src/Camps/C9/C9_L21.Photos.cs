/*
 * Builds the scenes and data for three lesson parts: two picture quizzes and a set of riddles. V4
 * and V5 write out their questions and hand them to Large, which turns them into a FramedPictures
 * part; V6 assembles its own part. The link to the running game is by position: arrays such as
 * problems, img and cards, or data, answer, qMark and pData, are filled in question order and read
 * back by index. Pictures and the answer button are laid in the scene as hidden templates, which
 * the parts copy and show when a question needs them.
 */
namespace Kestova.Camps;

// Panda's photos, his suitcase, and paintings that one can walk into.
public sealed partial class C9_L21
{
    /// <summary>
    /// Pictures that fill the stage. The answers stand in them, two on each side or all on the right by turns, and as soon as one is found, what happens has the stage to itself.
    /// </summary>
    static Node Large<T>(T part,
        Place place,
        Node? opening,
        params IReadOnlyList<(string Line, Node Picture, Node Then, string Answer, string Reply, (string Name, Sprite Picture)[] Cards)> asked)
        where T : FramedPictures
    {
        // The order of asked decides everything below: question n finds its picture at img[n] and
        // its cards in the nth run of the flat card list.
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        // The answer's view lies hidden inside the question's view under the name "right". Found
        // looks that name up on the copy now on stage and shows it, so a question asked again
        // starts from a fresh copy with the answer hidden.
        part.img = [.. asked.Select(a => Later(new Node("picture") { With = { a.Picture, Later(Named("right", a.Then)) } }.Fill()))];
        // The frame stays empty. TellQuestion copies it and puts the picture's copy inside, and
        // Found then takes the last child of that copy to be the picture.
        part.thirdObj = Later(new Node("frame").Fill());
        // One flat list for all questions. FramedPictures divides its length by the number of
        // questions, so the questions need equally many cards: with five questions of four, card
        // 13 belongs to question 13 / 4 = 3. Only the card whose name equals the answer exactly
        // gets the reply, so a misspelt answer would leave its question without one.
        part.cards = [.. asked.SelectMany(a => a.Cards.Select(c => new Card
        {
            _identifier = c.Name,
            _sprite = c.Picture,
            _rightdescription = c.Name == a.Answer ? a.Reply : null,
            _rightaudio = c.Name == a.Answer ? Spoken(a.Reply, c.Name == "panda" ? "panda" : null) : null,
        }))];
        // Four places for each layout, so a fifth card in a question would run past the end. Cards
        // are 310 wide, so around leaves the middle free from -305 to 305, and atTheRight leaves
        // the left side free.
        float[] around = [-775, -460, 460, 775], atTheRight = [-110, 190, 490, 790];
        // Runs in the same order as part.cards, so that index i means the same card in both lists.
        part.cardTransList = [.. asked.SelectMany((a, question) =>
        {
            // The faces of a question are made before its cards, because each card refers to all
            // of them. They are kept in an array since a lazy sequence would make new faces each
            // time it was read, and the cards would then point at faces that are not on the stage.
            Node[] faces = [.. a.Cards.Select(_ => Named("face", new Node { With = { Named("Image", new Node { With = { new Picture { Touchable = false } } }.Fill()) } }.Fill()))];
            // Questions count from 0, so the even ones stand around the middle and the odd ones at
            // the right. The hidden "right" group holds one Instead for each face of the question,
            // its own included; TellQuestion hides the group and Found shows it on the card that
            // was found.
            return faces.Select((face, i) => Later(Group(a.Cards[i].Name, (question % 2 == 0 ? around : atTheRight)[i], -200, 310, 310,
                new Shape { Color = Color.Clear },
                Later(Group("right", 0, 0, 310, 310, faces.Select(other => new Instead { of = other }))),
                face,
                WrongSign(190))));
        })];
        // The frame must have a parent here, because TellQuestion puts its copies into
        // thirdObj.Parent.
        return On(place, Scene(part, [new Node("pictures") { With = { opening, part.thirdObj, part.img } }.Fill(), .. part.cardTransList]));
    }

    // Somebody was there, and has been cut out.
    static Node Missing(Sprite who, float x, float size) => Pic(Silhouette(who, Color.White), x, size / 2 - 260, size).Shining();

    /// <summary>
    /// The two opening lines are told by BeforeQuestions, and after a right card the part goes on
    /// to the next question without a button.
    /// </summary>
    public Node V4()
    {
        // For questions 1 and 3, whose cards stand at the right: whoever is missing there has to
        // stand at the left. In questions 0, 2 and 4 the gap is in the middle.
        const float aside = -560;
        // The same sprites serve for the cut-out and for the card, so the card has the outline of
        // the hole it fills.
        Sprite panda = Doing("panda", Pose.Stand), koala = Doing("🐨", Pose.SitOnTheGround);
        // Text and sound are paired by position, so a new line needs its clip at the same place in
        // sound.
        string[] opening = ["I took a photo on every continent.", "But somebody is missing in each of them!"];
        // A question gives its line, the view with the gap, the view once found, the answer, the
        // reply and four cards. The answer has to be one of the card names, as "giraffe" is in the
        // first.
        return Large(new C9_L21_V4 { txt = opening, sound = [Spoken(opening[0], "panda"), Spoken(opening[1], "panda worried")] }, Place.Beach,
            View(Place.LivingRoom, 1.4f, Mood.Evening,
                Friend("panda", -520, Pose.TakeAPhoto, 1.5f, -430).Does(Pose.Head, 2.6f),
                Panel("photo", 330, 60, 960, 740, Color.White, Photo(Page(Place.Desert, Pic("🌳", -500, 60, 900), Pic(Silhouette("🦒", Color.White), 200, 0, 900).Shining()), 0, 40, 900)).Turned(4)),
            ("Yellow grass and a hot sun in Africa.",
                View(Place.Desert, 1.3f, Mood.Evening, Pic("🌾", -330, -60, 330), Missing("🦒", 0, 760)),
                View(Place.Desert, 1.3f, Mood.Evening, Pic("🌳", -560, 60, 900), Pic("🦒", 200, 20, 960).Bobs(0, 40, .3f).Bobs(0, 40, 1), Pic("🌾", 760, -200, 420)), "giraffe", "Hello! I'm too tall for your photo.",
                [("koala", koala), ("bison", Bison), ("giraffe", "🦒"), ("kangaroo", "🦘")]),
            ("Bamboo and mist in Asia.",
                View(Place.Mountains, 1.3f, Mood.Rain, Pic("bamboo", -860, 60, 760), Pic("bamboo", -330, 60, 760), Missing(panda, aside, 700)),
                View(Place.Mountains, 1.4f, Mood.Rain, Pic("bamboo", -620, 20, 900), Friend("panda", 0, Pose.Eat, 1.6f, -430, "bamboo"), Pic("bamboo", 620, 20, 900)), "panda", "That's me! Wait, who took the photo?",
                [("panda", panda), ("zebra", "🦓"), ("llama", Llama), ("seal", "🦭")]),
            ("Red earth and gum trees in Australia.",
                Outback(Missing(koala, 0, 660)),
                Outback(Pic("scenery/oak", -330, 60, 1150), Friend("🐨", 230, Pose.SitOnTheGround, 1.6f, -430).Feels(Feeling.Tired), Pic("💤", 560, 230, 260).Bobs(0, 50, .4f).Bobs(0, 50, 1.2f)), "koala", "Yaawn. Is it evening?",
                [("giraffe", "🦒"), ("moose", "🫎"), ("lion", "🐾🦁"), ("koala", koala)]),
            ("High mountains in South America.",
                View(Place.Mountains, 1.2f, Mood.Evening, Pic("🏔️", -60, 160, 900).Floating(), Missing(Llama, aside, 700)),
                View(Place.Mountains, 1.2f, Mood.Evening, Pic("🏔️", -430, 60, 1000), Friend(Llama, 260, Pose.Cheer, 1.9f, -430), Pic("👒", 900, 60, 300).Moves(200, 400, .4f, .6f)), "llama", "Nice hat! May I eat it?",
                [("elephant", "🐘"), ("llama", Llama), ("kangaroo", "🦘"), ("tiger", "🐅")]),
            ("Ice to the end of the world.",
                Icy(Mood.Snow, Missing("🐧", 0, 640)),
                Icy(Mood.Snow, Friend("🐧", 0, Pose.Catch, 1.7f, -430), Pic("🐟", 700, 400, 260).Moves(0, 400, .2f, .7f)), "penguin", "Cheese! No, fish!",
                [("polar bear", "🐾🐻‍❄️"), ("koala", koala), ("zebra", "🦓"), ("penguin", "🐧")]));
    }

    /// <summary>
    /// Unlike V4, a right card only brings up the buttons here, and the player chooses to go on or
    /// to have the same question again.
    /// </summary>
    public Node V5()
    {
        // Used by questions 1 and 3, for the same reason as in V4: their cards take the right
        // side.
        const float aside = -590;
        // There is no opening view, as this part tells nothing before its first question.
        return Large(new C9_L21_V5(), Place.LivingRoom, null,
            ("What did Panda bring from the hot desert in Africa?",
                View(Place.Desert, 1.3f, Mood.Evening, Panda(0, Pose.Toes, .2f, 1.5f, y: -430).Feels(Feeling.Surprised)),
                View(Place.LivingRoom, 1.3f, Mood.Evening, Panda(-430, Pose.Shrug, .2f, 1.45f, y: -430), Pic("sand", 230, -230, 560).Grows(1.4f, .3f, 1.2f), Scenic.Box(215, 0, 60, 420, 30, "#F3CE86", "#E0AE58"), Pic("🥾", 250, 270, 440).Turned(120)),
                "sand", "Sand in his shoes! And it's still warm.",
                [("snow", "❄️"), ("pancakes", "🥞"), ("sand", "sand"), ("cheese", "🧀")]),
            ("Europe has a lot of old castles. What did he find in one?",
                View(new(Place.Castle, Mood.Night), 1.4f, 200, 60, Panda(aside, Pose.Think, .2f, 1.45f, y: -430)),
                View(new(Place.Castle, Mood.Night), 1.6f, 0, 60, Panda(0, Pose.Cheer, .2f, 1.5f, y: -480).Wears("king's crown", .3f)),
                "crown", "A crown! But it's too big for him.",
                [("crown", "👑"), ("cactus", "🌵"), ("coconut", "🥥"), ("igloo", "igloo")]),
            ("A bison gave him breakfast in North America.",
                View(Place.CampSite, 1.3f, Mood.Day, Panda(0, Pose.Clap, .45f, 1.5f, y: -430).Feels(Feeling.Hungry)),
                View(Place.CampSite, 1.3f, Mood.Day,
                [
                    Friend(Bison, -560, Pose.Stand, 1.8f, -430),
                    .. Enumerable.Range(0, 5).Select(i => Pic("🥞", 20, -290 + i * 80, 320).Leaves(2.4f - i * .4f)),
                    Panda(520, Pose.Eat, .55f, 1.45f, "🥞", -430),
                ]),
                "pancakes", "Pancakes! One is left. No, none.",
                [("rice", "🍚"), ("mango", "🥭"), ("fish", "🐟"), ("pancakes", "🥞")]),
            ("The beach in Australia was long. What did he learn?",
                View(Place.Beach, 1.3f, Mood.Evening, Panda(aside, Pose.Stand, .45f, 1.45f, y: -430)),
                View(Place.Beach, 1.2f, Mood.Evening, Pic("🌊", 230, 0, 1150), Scenic.Box(-130, -220, 860, 70, 35, "#FFB04A", "#F2734A").Turned(-8).Moves(-130, -150, .2f, .6f),
                    Panda(-130, Pose.Dance, .45f, 1.15f, y: -240).Moves(-130, -170, .2f, .6f)),
                "surfing", "Surfing! He fell forty times.",
                [("skiing", "🎿"), ("surfing", Surfboard), ("skating", "⛸️"), ("cooking", "🍳")]),
            ("It grows on trees in South America, and it melts in his pocket.",
                View(Place.Jungle, 1.3f, Mood.Day, Panda(0, Pose.Knees, .5f, 1.5f, y: -430).Feels(Feeling.Worried)),
                View(Place.Jungle, 1.6f, Mood.Day, Panda(0, Pose.Eat, .5f, 1.6f, "🍫", -460), Scenic.Oval(-50, -260, 110, 90, "#7B4528", "#5A2F1A").Comes(.6f), Scenic.Oval(90, -290, 80, 110, "#7B4528", "#5A2F1A").Comes(1)),
                "chocolate", "Chocolate! Oh. My poor jacket!",
                [("ice", "🧊"), ("butter", "🧈"), ("snowball", "⚪"), ("chocolate", "🍫")]));
    }

    /// <summary>
    /// The riddles must stand in the order of continents, because names and pictures are joined by
    /// index alone.
    /// </summary>
    public Node V6()
    {
        // Panda's postcards. Who lives there comes near when its name is found.
        (string One, string Other, Func<Node[], Node> Place, Func<float, float, Node> Who)[] riddles =
        [
            ("It's the biggest one.", "Tigers and pandas live there.", On(new(Place.Mountains, Mood.Rain), Pic("bamboo", 130, 20, 760)), (x, size) => Friend("🐅", x, Pose.Stand, 1.6f * size, -420)),
            ("Lions drink from its rivers.", "Giraffes look over its trees.", On(new(Place.Desert, Mood.Evening), Pic("🌳", 200, 60, 760)), (x, size) => Friend("🐾🦁", x, Pose.Stand, 1.5f * size, -420)),
            ("Asia is bigger than this neighbour.", "Paris and London are there.", On(new(Place.Street), EiffelTower(-380, 50, 900)), (x, size) => Friend("🦔", x, Pose.Wave, 1.5f * size, -420)),
            ("Bison walk over its wide grass.", "Its north is full of bears and snow.", On(new(Place.CampSite, Mood.Night), Pic("🏔️", 160, 20, 760)), (x, size) => Friend(Bison, x, Pose.Stand, 1.6f * size, -420)),
            ("The Amazon flows through it.", "Llamas carry bags over its mountains.", On(new(Place.Jungle), Pic("scenery/river", 0, -300, 1960)), (x, size) => Friend(Llama, x, Pose.Stand, 1.6f * size, -420)),
            ("It's the smallest one.", "Kangaroos hop from side to side.", there => Outback(there), (x, size) => Friend("🦘", x, Pose.Jump, 1.5f * size, -420)),
            ("People only visit it.", "Penguins stay, and so does the ice.", there => Icy(Mood.Snow, there), (x, size) => Friend("🐧", x, Pose.Cheer, 1.4f * size, -420)),
        ];
        // Which continent stands at each place of the column. It must hold 0 to 6 once each, or a
        // riddle would find no place for its answer.
        int[] column = [4, 1, 6, 3, 0, 5, 2];
        // What he is up to there, and when he sees who is coming.
        Pose[] writes = [Pose.Clap, Pose.Mouth, Pose.TakeAPhoto, Pose.Shout, Pose.Toes, Pose.Jump, Pose.Shoulders], meets = [Pose.Head, Pose.Run, Pose.Kneel, Pose.Dance, Pose.Clap, Pose.Jump, Pose.Cheer];
        // The answer array turns column round: riddle 0 is at place 4, so answer[0] is 4.
        // Init_Screen then offers places 4, 6 and (8 % 7) = 1, sorted to 1, 4, 6, which puts the
        // right name in the middle row. The lines of riddle i lie at i * 2 and i * 2 + 1 in txt
        // and sound.
        var part = new C9_L21_V6
        {
            s_parent = new Node("answers").Fill(),
            display = Group("display", 0, 0, World.Width, World.Height),
            data = [.. column.Select(c => continents[c].Name)],
            answer = [.. Enumerable.Range(0, 7).Select(i => Array.IndexOf(column, i))],
            txt = [.. riddles.SelectMany(r => new[] { r.One, r.Other })],
            sound = Spoken(riddles.SelectMany(r => new[] { r.One, r.Other })),
            // Somebody small stands at the back.
            qMark = [.. riddles.Select((r, i) => Later(r.Place([r.Who(-660, .72f), Panda(-90, writes[i], i * .12f, 1.25f, y: -430)])))],
            pData = [.. riddles.Zip(continents, (r, c) => Later(r.Place([Panda(250, meets[Array.FindIndex(continents, one => one.Name == c.Name)], .44f, 1.2f, y: -430), r.Who(-1010, 1).Moves(-440, -420, 0, .7f), Here(c.Name, 755, 60)])))],
        };
        // Made beforehand because the button's C_Btn_Sel refers to both marks and they are also
        // its children.
        var (right, wrong) = (RightMark(560, 150), WrongSign(110));
        // The template for the answers. Init_Screen copies it for each name in data, names the
        // copy after the land, writes into the label of "Txt" and hides those not offered. "land"
        // has to be a direct child, as ShowsItsLand reads its parent's name.
        part.Rm_btn = Later(Group("answer", 0, 0, 560, 150,
            new Shape { Color = Color.White, Radius = 40, Shadow = 8 },
            new Button(),
            new C_Btn_Sel { r_Obj = right, x_Obj = wrong },
            Group("land", -200, 0, 190, 190, new Picture { Touchable = false }, new ShowsItsLand()),
            Group("Txt", 90, 0, 370, 140, new Label("", 60) { Weight = 800, Touchable = false }),
            right,
            wrong));
        // Kit has to be named here, because the local On below hides the other one throughout this
        // method.
        return Kit.On(Place.Museum, Scene(part, [part.display, part.s_parent, part.Rm_btn, .. part.qMark, .. part.pData]));

        // The returned function is called twice for a riddle, for the asking and the answering
        // picture, so the scenery is copied each time instead of the same nodes being put into two
        // pages.
        static Func<Node[], Node> On(Backdrop place, params IReadOnlyList<Node> things) =>
            there => Page(new Backdrop(place.Place, place.Mood), [.. things.Select(thing => thing.Copy()), .. there]);
    }
}

/// <summary>Shows the land that its button names.</summary>
public sealed class ShowsItsLand : Component
{
    /// <summary>
    /// Read anew in each frame, since a button gets its name only after it has been copied. The
    /// node needs a Picture and a parent.
    /// </summary>
    protected override void OnFrame() => Node.Get<Picture>()!.Sprite = $"land {Node.Parent!.Name}";
}
