/*
 * Builds three scenes about the continents: V4 and V5 ask questions over large pictures, and V6
 * sets riddles with a column of answers. V4 and V5 pass their tables to Large, which spreads them
 * over arrays of a FramedPictures part that belong together by position, and lays out the cards of
 * each question. V6 fills its part directly, with the riddles in the order of the shared
 * continents table. Its answer button carries a ShowsItsLand, which picks the land's picture from
 * the button's name on each frame.
 */
namespace Kestova.Camps;

// Panda's photos, his suitcase, and paintings that one can walk into.
public sealed partial class C9_L21
{
    /// <summary>
    /// Pictures that fill the stage. Whoever asks is at one side, and the answers stand in a row at the other, by turns. As soon as one is found, what happens has the stage to itself.
    /// </summary>
    static Node Large<T>(T part,
        Place place,
        Node? opening,
        params IReadOnlyList<(string Line, Node Picture, Node Then, string Answer, string Reply, (string Name, Sprite Picture)[] Cards)> asked)
        where T : FramedPictures
    {
        // One problem for each question, in the order of the table. The arrays below keep that
        // order too, so a question has to be moved as a whole entry and not in one array alone.
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        // What happens after the answer waits as a hidden child named "right" inside the hidden
        // picture of its question. It can only be seen while that picture is shown as well.
        part.img = [.. asked.Select(a => Later(new Node("picture") { With = { a.Picture, Later(Named("right", a.Then)) } }.Fill()))];
        part.thirdObj = Later(new Node("frame").Fill());
        // All questions' cards lie in one flat list, five after five: the third card of the second
        // question is at 1 * 5 + 2 = 7. Names repeat between questions, as "monkey" does three
        // times in V4, so the position tells them apart and not the name. Only the card whose name
        // equals the answer letter for letter gets the reply and its sound; a misspelt answer
        // would leave all five without one. A right card named "panda" speaks with Panda's voice.
        part.cards = [.. asked.SelectMany(a => a.Cards.Select(c => new Card
        {
            _identifier = c.Name,
            _sprite = c.Picture,
            _rightdescription = c.Name == a.Answer ? a.Reply : null,
            _rightaudio = c.Name == a.Answer ? Spoken(a.Reply, c.Name == "panda" ? "panda" : null) : null,
        }))];
        // Makes the card nodes in the same flat order as part.cards. The first, third and fifth
        // questions have their cards at x = -242, 10, 262, 514 and 766, and the second and fourth
        // at the mirrored places, -766 to 242. So the tables must put whoever asks on the left and
        // on the right by turns, beginning on the left. The i - 2 centres five cards; another
        // number would sit off centre.
        part.cardTransList = [.. asked.SelectMany((a, question) =>
        {
            // Some stand a little further back, so that all are large.
            const float step = 252, wide = 350;
            // All five faces are made before any card, because each card refers to the faces of
            // the whole row and not just its own. The pictures don't take touches, so these reach
            // the card behind them.
            Node[] faces = [.. a.Cards.Select(_ => Group("face", 0, 0, wide, wide, Named("Image", new Node { With = { new Picture { Touchable = false } } }.Fill())))];
            // A card is 252 wide and its face 350, so neighbouring faces overlap by 98 while the
            // areas to touch only meet. The hidden "right" group holds an Instead for each face,
            // so that showing it on one card clears the entire row.
            return faces.Select((face, i) => Later(Group(a.Cards[i].Name, (i - 2) * step + (question % 2 == 0 ? 262 : -262), i % 2 == 0 ? -225 : -90, step, wide,
                new Shape { Color = Color.Clear },
                Later(Group("right", 0, 0, step, wide, faces.Select(other => new Instead { of = other }))),
                face,
                WrongSign(190))));
        })];
        // The cards at -90 come before those at -225, so the lower row is drawn in front where
        // faces overlap. Only the children are sorted; part.cardTransList keeps its order, which
        // has to go on matching part.cards.
        return On(place, Scene(part, [new Node("pictures") { With = { opening, part.thirdObj, part.img } }.Fill(), .. part.cardTransList.OrderByDescending(card => card.Position.Y)]));
    }

    /// <summary>Where somebody stood in a photo there's a white hole.</summary>
    static Node Hole(Sprite who, float x, float size = 620) => Pic(Silhouette(who, Color.White), x, -110, size).Shining().Floating();

    /// <summary>Who has walked out of this one can't be seen any more.</summary>
    static Node Gone(float x) => AsOne(
        Cut("M -230 -300 C -290 -120 -220 40 -260 230 C -150 330 -40 270 60 320 C 170 300 290 330 250 190 C 210 60 290 -60 240 -210 C 190 -330 60 -270 -40 -320 C -130 -290 -200 -340 -230 -300 Z", 12, Color.White),
        Text("?", 330, 0, 0, 300, color: "#B9C6DC", weight: 800)).At(x, -60);

    public Node V4()
    {
        // The white gap takes the side that the cards leave free, so left and right alternate
        // through the table just as Large alternates the cards.
        const float left = -640, right = 640;
        // Each line is both shown and spoken, and the two arrays pair them by position, so a third
        // line would need its own sound.
        string[] opening = ["I took a photo on every continent.", "But everybody has walked out of them!"];
        // The savanna of the opening has silhouettes cut out of it, while each question has a torn
        // gap with a question mark, as the outline would give the answer away.
        return Large(new C9_L21_V4 { txt = opening, sound = [Spoken(opening[0], "panda"), Spoken(opening[1], "panda worried")] }, Place.Beach,
            View(Place.LivingRoom, Mood.Evening, 1.4f,
                Friend("panda", -520, Pose.TakeAPhoto, 1.5f, -430).Does(Pose.Head, 2.6f),
                Panel("photo", 330, 60, 960, 740, Color.White, Photo(Savanna(Hole("🦒", -230, 760), Hole("🦓", 330)), 0, 40, 900)).Turned(4)),
            ("Somebody very tall has left Africa.",
                Savanna(Gone(left)),
                Savanna(Box(200, -130, 900, 520, 10, "#FFFFFF40").Edged(34, Color.White), Pic("🦒", 200, 20, 960).Bobs(0, 40, .3f).Bobs(0, 40, 1)), "giraffe", "Hello! I'm too tall for your photo.",
                [("zebra", "🦓"), ("monkey", "🐒"), ("crocodile", "🐊"), ("giraffe", "🦒"), ("lion", "🐾🦁")]),
            ("Somebody black and white has left Asia.",
                Bamboo(Gone(right)),
                Bamboo(Friend("panda", 0, Pose.Eat, 1.6f, -430, "bamboo")), "panda", "That's me! Wait, who took the photo?",
                [("tiger", "🐅"), ("panda", "🐾🐼"), ("monkey", "🐒"), ("peacock", "🐾🦚"), ("camel", "🐫")]),
            ("Somebody with big grey ears has left Australia.",
                Outback(Gone(left)),
                Outback(GumTree(-330, -400, 1.5f), Friend("🐨", 230, Pose.SitOnTheGround, 1.6f, -430).Wears(Clothes.Bathing).Feels(Feeling.Tired), Pic("💤", 560, 230, 260).Bobs(0, 50, .4f).Bobs(0, 50, 1.2f)), "koala", "Yaawn. Is it evening?",
                [("koala", Koala), ("kangaroo", "🦘"), ("parrot", "🦜"), ("crocodile", "🐊"), ("snake", "🐍")]),
            ("Somebody woolly has left South America.",
                Andes(Gone(right)),
                Andes(Friend("panda", 330, Pose.Mouth, 1.1f, -430).PutsOn("👒").Feels(Feeling.Surprised), Friend(Llama, -200, Pose.Stand, 1.9f, -430)), "llama", "Nice hat! May I eat it?",
                [("parrot", "🦜"), ("monkey", "🐒"), ("frog", "🐾🐸"), ("snake", "🐍"), ("llama", Llama)]),
            ("Somebody with a yellow beak has left Antarctica.",
                Icy(Mood.Snow, Box(left, -60, 590, 730, 60, "#5FA8DC", "#3F84C4"), Gone(left)),
                Icy(Mood.Snow, Friend("panda", -520, Pose.TakeAPhoto, 1.25f, -430), Friend("🐧", 330, Pose.Hold, 1.6f, -430, "🐟")), "penguin", "Cheese! No, fish!",
                [("octopus", "🐙"), ("seal", "🦭"), ("penguin", "🐧"), ("whale", "🐳"), ("fish", "🐟")]));
    }

    public Node V5()
    {
        const float left = -680, right = 680;
        // There is no opening here, so null is passed. Each of the five answers is also a wrong
        // choice in another question: "sand" is right in the first and wrong in the next two. In
        // the breakfast scene the pancakes are stacked 80 apart and leave from the top: the
        // highest, i = 4, goes at 2.4 - 1.6 = .8 and the lowest at 2.4.
        return Large(new C9_L21_V5(), Place.LivingRoom, null,
            ("What did Panda bring back from the hot desert in Africa?",
                View(Place.LivingRoom, Mood.Evening, 1.3f, Panda(left, Pose.Toes, .2f, 1.4f, y: -430).Feels(Feeling.Surprised)),
                View(Place.LivingRoom, Mood.Evening, 1.3f, Panda(-430, Pose.Shrug, .2f, 1.45f, y: -430), Pic("sand", 230, -230, 560).Grows(1.4f, .3f, 1.2f), Box(215, 0, 60, 420, 30, "#F3CE86", "#E0AE58"), Pic("🥾", 250, 270, 440).Turned(120)),
                "sand", "Sand in his shoes! And it's still warm.",
                [("pancakes", "🥞"), ("surfing", Surfboard), ("crown", "👑"), ("sand", "sand"), ("chocolate", "🍫")]),
            ("Europe has a lot of old castles. What did he find in one?",
                View(Place.LivingRoom, Mood.Night, 1.4f, 200, 60, Panda(right, Pose.Think, .2f, 1.45f, y: -430)),
                View(Place.Castle, Mood.Night, 1.6f, 0, 60, Panda(0, Pose.Cheer, .2f, 1.5f, y: -480).Wears("king's crown", .3f)),
                "crown", "A crown! But it's too big for him.",
                [("sand", "sand"), ("crown", "👑"), ("surfing", Surfboard), ("chocolate", "🍫"), ("pancakes", "🥞")]),
            ("What did he eat for breakfast in North America?",
                View(Place.LivingRoom, Mood.Day, 1.3f, Panda(left, Pose.Clap, .45f, 1.4f, y: -430).Feels(Feeling.Hungry)),
                View(Place.Hills, Mood.Day, 1.3f,
                [
                    Near("orange tent", -130, 40, 420),
                    Friend(Lying(Bison), -560, Pose.Stand, 1.7f, -430),
                    .. Enumerable.Range(0, 5).Select(i => Pic("🥞", 20, -290 + i * 80, 320).Leaves(2.4f - i * .4f)),
                    Panda(520, Pose.Eat, .55f, 1.45f, "🥞", -430),
                ]),
                "pancakes", "Pancakes! One is left. No, none.",
                [("surfing", Surfboard), ("crown", "👑"), ("pancakes", "🥞"), ("sand", "sand"), ("coconut", "🥥")]),
            ("The beach in Australia was long. What did Panda learn there?",
                View(Place.LivingRoom, Mood.Day, 1.3f, -340, 40, Panda(right, Pose.Stand, .45f, 1.45f, y: -430)),
                Page(Place.Sea, Mood.Evening, Flat("water", 0, -280, 2000, 640, "#3F9FE0", 0), Pic("🌊", 230, 0, 1150), Box(-130, -220, 860, 70, 35, "#FFB04A", "#F2734A").Turned(-8).Moves(-130, -150, .2f, .6f),
                    Panda(-130, Pose.Dance, .45f, 1.15f, y: -240).Moves(-130, -170, .2f, .6f)),
                "surfing", "Surfing! He fell forty times.",
                [("surfing", Surfboard), ("skiing", "🎿"), ("cooking", "🍳"), ("knitting", "🧶"), ("skating", "⛸️")]),
            ("It grows on trees in South America, and it melts in his pocket.",
                View(Place.LivingRoom, Mood.Evening, 1.3f, Panda(left, Pose.Knees, .5f, 1.4f, y: -430).Feels(Feeling.Worried)),
                View(Place.Jungle, Mood.Day, 1.6f, Panda(0, Pose.Eat, .5f, 1.6f, "🍫", -460), Scenic.Oval(-50, -260, 110, 90, "#7B4528", "#5A2F1A").Comes(.6f), Scenic.Oval(90, -290, 80, 110, "#7B4528", "#5A2F1A").Comes(1)),
                "chocolate", "<by=panda>Chocolate! Oh. My poor jacket!",
                [("mango", "🥭"), ("ice", "🧊"), ("coconut", "🥥"), ("snowman", "⛄"), ("chocolate", "🍫")]));
    }

    public Node V6()
    {
        // Panda's postcards show what is said of a continent, and then what happens to him there.
        (string One, string Other, Node Says, Node Then)[] riddles =
        [
            ("It's the biggest one.", "Tigers and pandas live there.",
                Bamboo(Friend("🐅", -610, Pose.Stand, 1.4f, -400), Friend("🐾🐼", -60, Pose.Sit, 1.3f, -420)),
                Bamboo(Friend("🐅", -160, Pose.Stand, 1.6f, -430), Friend("panda", -330, Pose.Sit, .85f, -60).Meant())),
            ("Lions drink from its rivers.", "Giraffes look over its trees.",
                Savanna(Pic("🦒", -60, 60, 860), Pic("🌳", -110, -60, 540), Pic("🌳", 130, -60, 500), Stretched("scenery/river", 0, -350, 1960, 300), Friend("🐾🦁", -640, Pose.Bow, .95f, -310).Floating(), Pic("💦", -400, -240, 150)),
                Savanna(Friend("🐾🦁", -400, Pose.Cheer, 1.3f, -420), Panda(330, Pose.Run, .24f, 1.2f, y: -430).Feels(Feeling.Surprised))),
            ("Paris and London are there.", "It's next to Asia, but much smaller.",
                Page(Place.Street, EiffelTower(-660, 60, 900), BigBen(20, 60, 900), Friend("🦔", -330, Pose.Wave, .75f, -430)),
                Page(Place.Street, EiffelTower(-330, -50, 700), Panda(330, Pose.TakeAPhoto, .36f, 1.2f, y: -430), Friend("🦔", -330, Pose.Wave, .5f, 290).Meant())),
            ("Bison walk across its wide grasslands.", "Its north is full of bears and snow.",
                Page(Place.Snow, Mood.Snow, Scenic.Oval(0, -110, 1700, 520, "#FFFFFF", "#CFE3F5"), Friend("🐾🐻‍❄️", 40, Pose.Wave, .9f, 40), Friend("🐾🐻‍❄️", -330, Pose.Sleep, .8f, 60),
                    Flat("lawn", 0, -420, 2000, 480, "#7CC65B", 0), Friend(Grazing(Bison), -620, Pose.Stand, 1.25f, -400), Friend(Bison, -60, Pose.Stand, 1.1f, -430)),
                Prairie(Friend(Lying(Bison), -430, Pose.Stand, 1.6f, -420), Panda(250, Pose.Dance, .48f, 1.2f, y: -430))),
            ("The Amazon flows through it.", "Llamas carry bags there.",
                Page(Place.Jungle, Stretched("scenery/river", 0, -60, 1960, 560), Flat("lawn", 0, -440, 2000, 300, "#7CC65B", 0),
                    Friend(Llama, -400, Pose.Stand, 1.65f, -400), Pic("🎒", -500, -80, 270), Pic("🦜", -510, 130, 200)),
                Andes(Friend(Lying(Llama), -430, Pose.Stand, 1.7f, -420), Panda(250, Pose.Carry, .6f, 1.2f, "🎒", -430).Feels(Feeling.Effort))),
            ("It's the smallest one.", "Kangaroos hop from side to side.",
                Outback(Friend("🦘", -620, Pose.Jump, 1.4f, -400), Friend("🦘", -60, Pose.Jump, 1.15f, -330).Mirrored()),
                Outback(Friend("🦘", -430, Pose.Jump, 1.5f, -400), Panda(250, Pose.Jump, .72f, 1.2f, y: -400))),
            ("People only visit it.", "Penguins stay, and so does the ice.",
                Icy(Mood.Snow, Friend("🐧", -680, Pose.Wave, 1, -400), Friend("🐧", -330, Pose.Cheer, 1, -430), Panda(60, Pose.TakeAPhoto, .92f, 1.1f, y: -430)),
                Icy(Mood.Snow, Friend("🐧", -560, Pose.Hug, 1.3f, -420), Panda(-60, Pose.Cheer, .92f, 1.25f, y: -430), Friend("🐧", 430, Pose.Hug, 1.3f, -420))),
        ];
        // Beside each answer are two that nothing of its riddle fits.
        int[] column = [4, 5, 6, 1, 2, 0, 3];
        // Two orders meet here. column gives the continent for each row of answers, and answer
        // turns that round to give the row for each riddle: continent 0 stands in row 5, so answer
        // begins 5, 3, 4, 6. column must hold each number from 0 to 6 once, since IndexOf gives -1
        // for a missing one. txt holds two lines for each riddle, so the fourth has 6 and 7. Zip
        // puts a continent's name on a picture by position alone, so riddles must follow the order
        // of continents.
        var part = new C9_L21_V6
        {
            s_parent = new Node("answers").Fill(),
            display = Group("display", 0, 0, World.Width, World.Height),
            data = [.. column.Select(c => continents[c].Name)],
            answer = [.. Enumerable.Range(0, 7).Select(i => Array.IndexOf(column, i))],
            txt = [.. riddles.SelectMany(r => new[] { r.One, r.Other })],
            sound = Spoken(riddles.SelectMany(r => new[] { r.One, r.Other })),
            qMark = [.. riddles.Select(r => Later(r.Says))],
            pData = [.. riddles.Zip(continents, (r, c) => Later(r.Then.With(Here(c.Name, 755, 60))))],
        };
        // Made beforehand because each mark is needed twice: as a child of the button and as the
        // node that C_Btn_Sel refers to.
        var (right, wrong) = (RightMark(630, 190), WrongSign(130));
        // A hidden pattern for the answers: its label is empty and its picture unset. The land
        // comes from this node's name, so a button has to be named after a continent. Picture and
        // label don't take touches, which leaves them to the Button.
        part.Rm_btn = Later(Group("answer", 0, 0, 630, 190,
            new Shape { Color = Color.White, Radius = 40, Shadow = 8 },
            new Button(),
            new C_Btn_Sel { r_Obj = right, x_Obj = wrong },
            Group("land", -208, 0, 190, 190, new Picture { Touchable = false }, new ShowsItsLand()),
            Group("Txt", 98, 0, 400, 160, new Label("", 52) { Weight = 800, Touchable = false }),
            right,
            wrong));
        return On(Place.Museum, Scene(part, [part.display, part.s_parent, part.Rm_btn, .. part.qMark, .. part.pData]));
    }
}

/// <summary>Shows the land that its button names.</summary>
public sealed class ShowsItsLand : Component
{
    /// <summary>
    /// Read anew on each frame, so the picture follows when the button gets another name. The node
    /// needs a Picture of its own and must sit directly inside the button: one level deeper, Parent
    /// would be a different node with a different name.
    /// </summary>
    protected override void OnFrame() => Node.Get<Picture>()!.Sprite = C9_L21.Land(Node.Parent!.Name);
}
