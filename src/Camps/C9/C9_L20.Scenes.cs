/*
 * Builds nine scenes, V1 to V9, that teach comparisons of the form "as wise as an owl": stories, a
 * song, drag games, a yes-or-no quiz and a matching game. Content stands in tuples of lines, words
 * and pictures, which the methods turn into a tree of nodes. Apart from the song in V5, a scene
 * also gets its own component, whose fields point at nodes of that same tree, so a node must be
 * both referenced and placed. Several arrays run in parallel and are tied by index or by matching
 * name strings. The scenes share constants, two sprites and the painted names, but no changing
 * state.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>People say that lions are brave. Jun meets one at the dentist's, behind a door.</summary>
public sealed class C9_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("As wise as an owl", "🦉");

    /// <summary>
    /// One entry per scene, in the order V1 to V9, so Forest stands twice on purpose: fourth for V4
    /// and ninth for V9. Where a scene names its own backdrop through On, as V3 does with Zoo, it
    /// agrees with the entry here; change both together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Library,
        Place.Bedroom,
        Place.Zoo,
        Place.Forest,
        Place.Meadow,
        Place.Hospital,
        Place.Park,
        Place.Classroom,
        Place.Forest,
    ];

    /// <summary>
    /// Runs parallel to Places, nine names for V1 to V9. The seventh, "mei", is also the friend V7
    /// draws on its screens, and the fifth, "bear", is the singer of V5. An entry added or dropped
    /// here shifts the names after it to the wrong scenes.
    /// </summary>
    public override string[] Hosts => ["owl", "jun", "jun", "owl", "bear", "jun", "mei", "owl", "owl"];

    /// <summary>
    /// The emoji constants do three jobs: picture, name of a friend and name of a speaker, which is
    /// why one spelling is shared. Ox has to stay const because Looks in V7 uses it in a pattern.
    /// The phrases such as "wise owl" are keys: a picture can be asked for by that name once Paint
    /// has registered it.
    /// </summary>
    const string Lion = "🦁", Dentist = "👩🏻‍⚕️", Donkey = "🫏", Lamb = "🐑", Ox = "🐂", Quiet = "quiet as a mouse", Sly = "sly fox",
        Stubborn = "stubborn donkey", Wise = "wise owl";

    /// <summary>
    /// One figure holding one thing is a sprite that Doing can make by itself, so these two are
    /// kept as values and need no name registered in Paint.
    /// </summary>
    static readonly Sprite Brave = Doing("pip", Pose.Hold, "🔦"), Gentle = Doing("bear", Pose.Hold, "🦋");

    /// <summary>
    /// The runtime calls this by itself before other code in the module gets going, so the names
    /// are known by the time a scene asks for them. For that the method must stay static, without
    /// parameters, and reachable from the module. The pictures are handed over as lambdas, which
    /// leaves it to Sprite.Paint when their nodes are built.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Quiet, () => [Pic(Doing("mouse", Pose.Mouth), 0, 0, 560)]);
        Sprite.Paint(Sly, () =>
        [
            Pic("🎂", 190, -120, 260),
            Pic(Doing("fox", Pose.Think), -60, 0, 560),
        ]);
        Sprite.Paint(Stubborn, () =>
        [
            Pic(Donkey, 130, 0, 430),
            Pic(Doing("jun", Pose.Pull), -150, -40, 400),
        ]);
        // V3 draws this one by name, as Pic(Wise, …), on its page about Grandma. A picture made of
        // two parts, books above and owl below, can then be sized as one.
        Sprite.Paint(Wise, () =>
        [
            Pic("📚", 0, -190, 280),
            Pic(Doing("owl", Pose.Read), 0, 70, 420),
        ]);
    }

    /// <summary>
    /// Keeps the owl on one spot at the left, from the third page of V1 to its last, so that the
    /// right side is free for the animal being talked about. A page changes the pose alone, as in
    /// Owl(Pose.Head) for the lamb.
    /// </summary>
    static Node Owl(Pose pose = Pose.Read) => Friend("owl", -560, pose, 1.15f);

    /// <summary>
    /// Eleven pages, each pairing spoken lines with the picture shown for them. The first string of
    /// a line is the speaker, with a mood after a space if wanted, as in "owl proud". The story is
    /// passed as a lambda, so By decides when its nodes are built. Where a figure moves several
    /// times, the times must not overlap: the bee's first flight starts at .4 and takes .7, ending
    /// at 1.1, before the next at 1.3. The last page has moving states of its own and comes from
    /// EmptyChair.
    /// </summary>
    public Node V1() => By(new C9_L20_V1(), () => Story(
        ([("owl", "People say funny things about us. Listen!")],
            Page(Place.Library,
                Friend("owl", -420, Pose.Read, 1.25f),
                Friend("mouse", 120, Pose.Listen, 1.4f),
                Friend("fox", 440, Pose.Listen, 1.05f),
                Friend("bear", 770, Pose.Listen, 1.05f))),
        ([("owl proud", "\"As wise as an owl.\" That's true, of course.")],
            Page(Place.Library,
                Friend("owl", -100, Pose.Stand, 1.3f).Feels(Feeling.Proud),
                Pic("📖", -100, -90, 300).Turns(180, .1f, .1f),
                Friend("mouse", 560, Pose.Laugh, 1.7f))),
        ([("owl", "\"As busy as a bee.\""), ("🐝", "No time! Bzzz!")],
            Page(Place.Library,
                Owl(),
                Pic("🌻", 760, -190, 330),
                Pic("🌷", -20, -220, 260),
                Friend("🐝", 100, size: .9f, y: 0).Moves(640, 60, .4f, .7f).Moves(60, -60, 1.3f, .7f).Moves(600, 180, 2.2f, .7f).Moves(200, 60, 3, .7f))),
        ([("owl", "\"As stubborn as a donkey.\""), (Donkey, "I'm not stubborn, and I'm staying here!")],
            Page(Place.Farm,
                Owl(),
                Friend(Donkey, 520, size: 1.4f),
                Friend("jun", 130, Pose.Pull, .95f).FacingRight().AtIt().Feels(Feeling.Effort))),
        ([("owl", "\"As quiet as a mouse.\""), ("mouse", "What did you say?")],
            Page(Place.Library,
                Owl(),
                Friend("mouse", 360, Pose.Drum, 1.9f),
                Pic("🥁", 360, -230, 330),
                Pic("📕", 800, 300, 150).Moves(780, -290, 2.2f, .5f))),
        ([("owl", "\"As sly as a fox.\""), ("fox shy", "Me? I only have one cake. In each hand.")],
            Page(Place.Library,
                Owl(),
                Friend("fox", 380, Pose.Shoulders, 1.25f).Feels(Feeling.Shy),
                Pic("🍰", 220, -50, 190),
                Pic("🍰", 540, -50, 190))),
        ([("owl", "\"As gentle as a lamb.\""), (Lamb, "Thank you. Your pages taste nice.")],
            Page(Place.Library,
                Owl(Pose.Head),
                Friend(Lamb, 340, size: 1.35f),
                Pic("📖", 20, -270, 260).Grows(.55f, 2.2f, 1.2f),
                Pic("📄", -120, -290, 120).Comes(2.6f))),
        ([("owl", "\"As strong as an ox.\""), (Ox, "Where do you want it?")],
            Page(Place.Library,
                Owl(Pose.PointUp),
                Friend(Ox, 360, size: 1.4f),
                Pic("🪑", 260, 160, 240),
                Pic("📚", 450, 190, 260))),
        ([("owl", "\"As slow as a snail.\""), ("snail", "I heard that … yesterday.")],
            Page(Place.Library,
                Owl(),
                Clock(4, 10, 420, 260, 260),
                Friend("snail", 620, size: 2.2f).Moves(420, Ground, .2f, 6))),
        ([("owl", "\"As hungry as a bear.\""), ("bear hungry", "Is there a page about lunch?")],
            Page(Place.Library,
                Owl(),
                Friend("bear", 380, Pose.Read, 1.25f),
                Pic("🍯", 760, -250, 220))),
        ([("owl surprised", "\"As brave as a lion.\" Where is he?")],
            EmptyChair())));

    // He sat there a moment ago.
    static Node EmptyChair()
    {
        // Three states of the same spot: the lion on his chair, paw prints, then the dentist's
        // note. The groups sit at 0, 0, so their children are placed as if directly on the page.
        // The print at 760, -160 is in both the second and the third group, at the same place and
        // size, so it seems to stay while the other one gives way to the note.
        Node[] seen =
        [
            Group("lion", 0, 0, 0, 0, Friend(Lion, 300, Pose.Sit, 1.1f, -300).Feels(Feeling.Worried)),
            Group("paws", 0, 0, 0, 0, Pic("🐾", 520, -250, 190), Pic("🐾", 760, -160, 170)),
            Group("note", 0, 0, 0, 0, LetterPaper("AT THE DENTIST'S", 300, 60, 360, 300), Pic("🐾", 760, -160, 170)),
        ];
        // The component and the group must hold the same node instances, which is why seen is
        // built beforehand and used twice; fresh copies would leave the component pointing at
        // nodes that are not on the page. Three states need two intervals, one for each change,
        // together 1.2 + 1.3 = 2.5. The chair stands outside the group and so stays when the lion
        // is gone.
        return Page(Place.Library,
            Owl(Pose.Shoulders),
            Pic("🪑", 300, -190, 380),
            Group("seen", 0, 0, 0, 0, [new C9_L20_V1_S2 { s_objs = seen, t_intervals = [1.2f, 1.3f] }, .. seen]));
    }

    /// <summary>
    /// Nine pages of two lines each, with mum left out of the pictures although she speaks: she is
    /// added on top from the table mum, whose entry i belongs to page i. Still is her pose for the
    /// first part of a page and Speaks the one for later. The fourth page, "as gentle as a lamb",
    /// thus has Stand, then Hold. Add, drop or move a page and the same must happen in mum, or her
    /// poses slip against the text.
    /// </summary>
    public Node V2()
    {
        ((string, string)[] Lines, Node Page)[] pages =
        [
            ([("jun sad", "Mum, my tooth hurts."), ("mum", "Then we must see the dentist.")],
                Page(Place.Bedroom, Friend("jun", -300, Pose.Mouth, 1.25f).Feels(Feeling.Sad), Pic("🦷", -640, 200, 210))),
            ([("jun", "I'm busy today. Fox can go."), ("mum", "You're nearly as sly as he is!")],
                Page(Place.Bedroom,
                    Friend("jun", -160, Pose.Point, 1.15f).Feels(Feeling.Shy),
                    Friend("fox", -600, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
            ([("jun", "I'm not coming."), ("mum", "And as stubborn as a donkey.")],
                Page(Place.Bedroom,
                    Pic("🛏️", -520, -130, 560).Moves(-400, -130, 2.4f, 1),
                    Friend("jun", -120, Pose.Pull, 1.1f).Moves(0, Ground, 2.4f, 1).AtIt())),
            ([("jun", "Is the dentist nice?"), ("mum", "She's as gentle as a lamb.")],
                Page(Place.Street, Friend("jun", -160, Pose.Stand, 1.15f), Pic(Lamb, -600, -180, 360))),
            ([("jun worried", "Does it take long?"), ("mum", "It's as short as a song.")],
                Page(Place.Street, Friend("jun", -160, Pose.Think, 1.15f), Pic("🎵", 180, 300, 170).Comes(2), Pic("🐦", -620, 60, 230))),
            ([("jun friendly", "All right, I'm coming."), ("jun happy", "But Teddy comes, too!")],
                Page(Place.Street, Friend("jun", -260, Pose.Stand, 1.2f).Gets("🧸", 1.8f))),
            ([("mum", "Here's the door, Jun."), ("mum", "Be as brave as a lion!")],
                Page(Place.Hospital, Pic("🚪", -560, -60, 640), Friend("jun", -130, Pose.Hold, 1.1f, holds: "🧸").Feels(Feeling.Worried))),
            ([("mum", "People are reading here."), ("mum", "Be as quiet as a mouse!")],
                Page(Place.Hospital,
                    Friend("grandpa", -740, Pose.Read, .95f),
                    Friend("jun", 140, Pose.Mouth, 1.05f),
                    Friend("mouse", -280, Pose.Stand, 1.5f).Feels(Feeling.Shy),
                    Pic("🥁", -200, -250, 180).Moves(-60, -290, 2.6f, .9f))),
            ([("mum surprised", "This chair is still warm."), ("mum", "And who lost all these golden hairs?")],
                Page(Place.Hospital,
                [
                    Pic("🪑", -120, -170, 420),
                    Friend("jun", -560, Pose.Think, 1.1f),
                    .. Enumerable.Range(0, 5).Select(i => Pic("🪶", -230 + i * 70, -190 - i % 2 * 60, 90)),
                ])),
        ];
        (Pose Still, Pose Speaks)[] mum =
        [
            (Pose.Stand, Pose.Phone), (Pose.Think, Pose.Point), (Pose.Stand, Pose.Pull), (Pose.Stand, Pose.Hold), (Pose.Stand, Pose.Dance),
            (Pose.Stand, Pose.Stand), (Pose.Stand, Pose.Point), (Pose.Stand, Pose.Mouth), (Pose.Stand, Pose.Point),
        ];
        // The pages already exist here, so the lambda just wraps them in a story. Mum's two groups
        // are added to the finished scene and therefore belong to no single page.
        var scene = By(new C9_L20_V2(), () => Story(pages));
        scene.Add(Turns("mother", mum.Select(m => m.Still)));
        // Despite its name, this group holds whole figures of mum, in her second poses. They stand
        // exactly where the first ones do, so the two sets are meant to take turns; Later is put
        // round this one because the still poses come first.
        scene.Add(Later(Turns("mouth", mum.Select(m => m.Speaks))));
        return scene;

        // Makes one mum per pose, nine in a row on the same spot, with TurnsWithSections beside
        // them in the group. Position and size are fixed here so that she doesn't jump between
        // pages or between the two groups. The lamb is put in her hands for Pose.Hold, and other
        // poses get null, meaning empty hands.
        static Node Turns(string name, IEnumerable<Pose> poses) => Group(name, 0, 0, 0, 0,
            [new TurnsWithSections(), .. poses.Select(pose => Friend("mum", 520, pose, 1.15f, holds: pose == Pose.Hold ? Lamb : null))]);
    }

    /// <summary>
    /// Each of the five rows gives two questions about one sentence: first the adjective, then the
    /// animal. Whole is that sentence complete, used as text and as speech, and it must contain
    /// both answers: "wise" and "owl" for "Grandma is as wise as an owl."
    /// </summary>
    public Node V3()
    {
        (string Ask, string Word, Sprite Picture, string Who, string Animal, Sprite Looks, string Whole, Node Page)[] asked =
        [
            ("Grandma has an answer for everything. What is she?", "wise", Wise, "And who sits on the books?", "owl", "🦉", "Grandma is as wise as an owl.",
                Page(Place.Library, Friend("grandma", -260, Pose.PointUp, 1.4f), Pic(Wise, 460, -20, 620))),
            ("Ten friends pull, and Jun stays in bed. What is he?", "stubborn", Stubborn, "Who else says no? Hee-haw!", "donkey", Donkey,
                "Jun is as stubborn as a donkey today.",
                Page(Place.Bedroom, Friend("jun", 260, Pose.SleepInBed, 1.3f), Friend("bear", -460, Pose.Pull, 1.2f).AtIt())),
            ("The nurse has soft hands. What is she?", "gentle", Gentle, "Who has soft white wool?", "lamb", Lamb, "The nurse is as gentle as a lamb.",
                Page(Place.Hospital, Friend(Dentist, -260, Pose.Hold, 1.2f, holds: "🩹"), Friend("mouse", 360, Pose.SitOnTheGround, 1.7f))),
            ("Zarir winks, and Bear's cake is gone. What is he?", "sly", Sly, "Who has a red tail and the same idea?", "fox", "🦊", "Zarir is as sly as a fox.",
                Page(Place.Kitchen,
                    Friend("zarir", -300, Pose.Think, 1.3f),
                    Pic("🎂", -640, -220, 260),
                    Friend("bear", 460, Pose.Shoulders, 1.2f).Feels(Feeling.Surprised))),
            ("Pip walks into the dark cellar. What is she?", "brave", Brave, "Who has a big golden head of hair?", "lion", Lion,
                "Pip is as brave as a lion, with a torch.",
                Page(Place.Cave, Friend("pip", 0, Pose.Hold, 1.4f, holds: "🔦"))),
        ];
        // Several arrays here depend on one order. txt, sound and s_obj have one entry per row;
        // problems has two, so row r owns 2r and 2r + 1, and the fox row (3) owns 6 and 7. Cards
        // come as five words, then five animals, which gives that row cards 3 and 8, and dragItems
        // must match dragItemList index for index. An answer such as "wise,word" joins a card's
        // _identifier with the name of the slot it goes into, so renaming either breaks the
        // question.
        var part = new C9_L20_V3_Drag
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            txt = [.. asked.Select(a => a.Whole)],
            sound = Spoken(asked.Select(a => a.Whole)),
            s_obj = [.. asked.Select(a => Later(Panel("picture", 195, 215, 700, 406, Color.White, new Springy(), Photo(a.Page, 0, 0, 670))))],
            problems = [.. asked.SelectMany(a => new[] { Ask(a.Ask, $"{a.Word},word"), Ask(a.Who, $"{a.Animal},animal") })],
            dragItems =
            [
                .. asked.Select(a => new Card { _identifier = a.Word }),
                .. asked.Select(a => new Card { _identifier = a.Animal, _sprite = a.Looks }),
            ],
            dragItemList =
            [
                .. asked.Select(a => DragCard(a.Word, 262, 120, longest: 8)),
                .. asked.Select(a => DragCard(a.Animal, 190, 190, a.Looks)),
            ],
            s_parent = Group("picture", 0, 0, 0, 0),
            s_slot = Slot("word", -60, 290),
        };
        // Must run before the scene is put together, since slotItemList is read there. The order
        // of the arguments counts as well: the word's slot becomes entry 0 and the animal's entry
        // 1.
        PlacesFor(part, part.s_slot, Slot("animal", 560, 230));
        // Gives the frame its opening picture. The first row also has a panel in s_obj, but that
        // one is wrapped in Later, like the other four.
        part.s_parent.Add(Shown(asked[0].Page));
        // The order of the cards from left to right, as row indexes: gentle, wise, brave,
        // stubborn, sly, and below them fox, lamb, owl, lion, donkey. Each list must hold 0 to 4
        // once, or a card is lost or placed twice. No card stands at its own row's number, and no
        // word shares its position with its animal, so the place gives nothing away.
        int[] words = [2, 0, 4, 1, 3], animals = [3, 2, 0, 4, 1];
        // Both rows of cards are centred on 195, under the picture: i - 2 runs from -2 to 2, which
        // puts the words at -373, -89, 195, 479 and 763. Steps of 284 leave 22 between cards 262
        // wide. Animals start at index 5 of dragItemList, hence 5 + a. Their group and the
        // pointing hand are wrapped in Later, because the word is asked for first.
        return On(Place.Zoo, Scene(part,
        [
            part.s_parent,
            Group("sentence", 0, 0, 0, 0,
                Flat("paper", 200, -70, 1260, 132, Color.White.Fade(.92f), 40),
                Text("… is as", 62, -330, -70, 260, weight: 800),
                Text("as", 62, 280, -70, 200, weight: 800),
                part.slotItemList[0],
                part.slotItemList[1]),
            Group("words", 0, 0, 0, 0, words.Select((w, i) => Home(part.dragItemList[w], 195 + (i - 2) * 284, -240))),
            Later(Group("animals", 0, 0, 0, 0, animals.Select((a, i) => Home(part.dragItemList[5 + a], 195 + (i - 2) * 240, -252)))),
            Later(Pic("👇", 560, 40, 130, new Springy())),
            Host(),
            .. part.s_obj,
        ]));

        // The name is more than a label: it is the second half of an answer such as "owl,animal".
        // Height 112 at -70 fits inside the paper strip, which is 132 high at the same level.
        static Node Slot(string name, float x, float width) => Group(name,
            x, -70, width, 112, new Shape { Color = "#FFE9A8", Radius = 34, Border = 6, BorderColor = Color.Yellow });

        // Uses the same position and size as the panels in s_obj, so that a later picture covers
        // the first exactly. Change the numbers in both places. Springy is left out, as this
        // picture is there from the start.
        static Node Shown(Node page) => Panel("picture", 195, 215, 700, 406, Color.White, Photo(page, 0, 0, 670));
    }

    /// <summary>
    /// Four screens of three pictures: a question about an animal, a fact, and a twist. The inner
    /// arrays must keep three entries, because the layout below places them left, middle and right.
    /// </summary>
    public Node V4()
    {
        (Place Place, (string Line, Node[] Seen)[] Things)[] screens =
        [
            (Place.Mountains,
            [
                ("Are donkeys stubborn?", [Friend(Donkey, 0, size: 2)]),
                ("They stop when the path is unsafe.", [Friend(Donkey, -420, size: 1.7f), Pic("broken-bridge", 420, -170, 820)]),
                ("That isn't stubborn. That's wise!", [Friend(Donkey, -280, size: 1.7f), Friend("owl", 420, Pose.Clap, 1.5f)]),
            ]),
            (Place.Farm,
            [
                ("Are mice quiet?", [Friend("mouse", 0, Pose.Mouth, 2.4f)]),
                ("They sing all night.", [Friend("mouse", -380, Pose.Sing, 2), Friend("mouse", 380, Pose.Sing, 2), Pic("🌙", 0, 330, 260)]),
                ("Their songs are too high for our ears.", [Friend("mouse", -420, Pose.Sing, 1.8f), Friend("bear", 380, Pose.Listen, 1.6f)]),
            ]),
            (Place.Desert,
            [
                ("Are lions brave?", [Friend(Lion, 0, Pose.Cheer, 1.6f)]),
                ("They sleep twenty hours a day.", [Friend(Lion, 0, Pose.Sleep, 1.7f)]),
                ("In the other four they're brave.", [Friend(Lion, -160, Pose.Shout, 1.6f), Pic("🕙", 560, 200, 380)]),
            ]),
            (Place.Forest,
            [
                ("Are owls wise?", [Friend("owl", 0, Pose.Read, 1.7f)]),
                ("A crow finds the cheese faster.", [Pic("🐦‍⬛", -300, -60, 620), Pic("🧀", 420, -200, 420)]),
                ("Next question, please!", [Friend("owl", 0, Pose.Hold, 1.7f, holds: "📕").Feels(Feeling.Angry)]),
            ]),
        ];
        var part = new C9_L20_V4();
        Tell(part, [.. screens.SelectMany(s => s.Things).Select(t => t.Line)]);
        const float width = 560, height = 380;
        // The four groups share one name and one position, so they lie on top of each other and
        // are told apart by their order.
        return On(Place.Forest, Scene(part,
        [
            .. screens.Select((screen, s) => Group("page", 0, 0, 0, 0, screen.Things.Select((thing, i) =>
            {
                // A mark of its own for each panel, as large as the panel, so it frames the whole
                // picture.
                var mark = RightMark(width, height);
                // Of the twelve marks, just the very first starts switched on, matching the first
                // line told.
                mark.Active = s == 0 && i == 0;
                // The panel takes its spoken line as its name. i - 1 gives -600, 0 and 600, which
                // leaves 40 between panels 560 wide, and the middle one hangs 90 lower than its
                // neighbours. The photo is 26 narrower than the panel, so a white border remains.
                return Panel(thing.Line,
                    (i - 1) * 600,
                    i == 1 ? 60 : 150, width, height, Color.White,
                    Photo(Page(screen.Place, thing.Seen), 0, 0, width - 26),
                    mark);
            }))),
            Friend("owl", -560, Pose.PointUp, .56f),
        ]));
    }

    /// <summary>
    /// Four lines of a song, each with the page shown for it; the first argument is the singer, who
    /// appears on the pages apart from the classroom one. The lines rhyme in pairs (bee and me,
    /// near and here), so a changed line has to fit its partner. On the last page FacingRight turns
    /// the bear towards the donkey he is pulling.
    /// </summary>
    public Node V5() => Song("bear",
        ("As wise as an owl, as busy as a bee!",
            Page(Place.Meadow,
                Friend("owl", -560, Pose.Dance, 1.15f),
                Friend("bear", 0, Pose.Sing, 1.1f),
                Friend("🐝", 560, size: .9f, y: -100))),
        ("As gentle as a lamb, that's you and me!",
            Page(Place.Meadow,
                Friend("bear", -260, Pose.Clap, 1.25f),
                Friend(Lamb, 330, size: 1.35f),
                Pic("💐", 720, -230, 260))),
        ("As quiet as a mouse when the teacher is near,",
            Page(Place.Classroom,
                Friend("owl", 560, Pose.Point, 1.15f),
                Friend("mouse", -260, Pose.Drum, 2),
                Pic("🥁", -260, -230, 330))),
        ("As stubborn as a donkey: I'm staying here!",
            Page(Place.Meadow,
                Friend(Donkey, 380, size: 1.5f),
                Friend("bear", -120, Pose.Pull, 1.1f).FacingRight().AtIt(),
                Friend("mouse", -600, Pose.Laugh, 1.5f))));

    /// <summary>
    /// Ten pages, told like V1. A speaker written as $"{Lion} scared" becomes the lion's emoji, a
    /// space and a mood, the same form as "jun worried". Some positions depend on each other: the
    /// lion at 640 is listed before the wide door at 480 so that he is behind it, his height of
    /// -190 hangs him under the hook at 400, and in the dentist's room each sitter shares the x of
    /// a chair, -330 and 150. Move one and its partner must follow.
    /// </summary>
    public Node V6() => By(new C9_L20_V6(), () => Story(
        ([(Dentist, "Good morning! Who's next, please?")],
            Page(Place.Hospital,
                Friend(Dentist, 380, Pose.Wave, 1.15f),
                Friend("jun", -420, Pose.Hold, 1.1f, holds: "🧸"),
                Friend("mum", -740, Pose.Stand, 1.05f))),
        ([("jun worried", "Mum, there's a tail behind that door!")],
            Page(Place.Hospital,
                Friend(Lion, 640, Pose.Stand, 1.1f).FacingRight(),
                Pic("🚪", 480, -60, 640),
                Friend("jun", -180, Pose.Point, 1.15f).FacingRight(),
                Friend("mum", -620, Pose.Stand, 1.05f).Feels(Feeling.Surprised))),
        ([("jun surprised", "Lion? What are you doing here?")],
            Page(Place.Hospital,
                Friend(Lion, 420, Pose.Head, 1.2f).Feels(Feeling.Scared),
                Friend("jun", -240, Pose.Stand, 1.2f))),
        ([($"{Lion} scared", "Shh! I'm a coat.")],
            Page(Place.Hospital,
                Flat("board", 400, 330, 620, 44, "#C08552", 20),
                Pic("🪝", 400, 300, 110),
                Friend(Lion, 400, Pose.Stand, 1.05f, -190),
                Pic("🧥", 640, 130, 290),
                Friend("jun", -360, Pose.Think, 1.2f))),
        ([("jun surprised", "But people say \"as brave as a lion\"!")],
            Page(Place.Hospital,
                Friend("jun", -320, Pose.Hold, 1.2f, holds: "📖"),
                Friend(Lion, 380, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Shy))),
        ([($"{Lion} shy", "People never saw me at the dentist's.")],
            Page(Place.Hospital,
                Friend(Lion, 120, Pose.Mouth, 1.35f),
                Friend("jun", -540, Pose.Listen, 1.1f),
                Pic("dentists-mirror", 700, 60, 300))),
        ([("jun friendly", "Then you're as scared as I am. Let's go together!")],
            Page(Place.Hospital,
                Together("jun", Pose.ShakeHands, Lion, 60, 1.15f),
                Friend("mum", -640, Pose.Clap, 1.05f))),
        ([(Dentist, "Open wide! Oh my, what big teeth!")],
            Page(Place.Hospital,
                Pic("armchair #8FD0F5", -330, -170, 470),
                Pic("armchair #8FD0F5", 150, -170, 470),
                Friend("jun", -330, Pose.Sit, .95f, -290),
                Friend(Lion, 150, Pose.Sit, 1, -290).Feels(Feeling.Surprised),
                Friend(Dentist, 620, Pose.Hold, 1.1f, holds: "dentists-mirror"))),
        ([($"{Lion} surprised", "Is that all? It only tickled!")],
            Page(Place.Hospital,
                Friend(Lion, 0, Pose.Laugh, 1.35f),
                Friend("jun", -520, Pose.Laugh, 1.15f),
                Friend(Dentist, 560, Pose.Clap, 1.1f))),
        ([(Dentist, "Today you were both as brave as … as Jun!")],
            Page(Place.Hospital,
                Friend(Dentist, 600, Pose.Point, 1.1f),
                Friend("jun", -20, Pose.Cheer, 1.15f),
                Pic("⭐", -20, -150, 120).Comes(.4f),
                Friend(Lion, -480, Pose.Write, 1.2f),
                Pic("⭐", -480, 330, 120).Comes(.8f)))));

    /// <summary>
    /// Five small screens with one gap each. X and Y say where in the picture the helper belongs,
    /// and Right must be spelt exactly like one of the three Cards, or the question has no answer.
    /// Says holds two lines of the right helper: a polite one, then the one that spoils it.
    /// </summary>
    public Node V7()
    {
        (string Line, Place Place, Node[] Seen, float X, float Y, string Right, string[] Cards, string[] Says)[] asked =
        [
            ("The bench needs somebody as quiet as a mouse.", Place.Park,
            [
                Pic("bench", 400, -130, 560),
                Friend("grandma", -160, Pose.Read, .85f),
            ], 420, -60, "mouse", [Lion, "mouse", "🐮"],
                ["I can be quiet.", "But I don't have to! Boom!"]),
            ("Who is as slow as a snail?", Place.Forest,
            [
                Pic("🌷", -60, -240, 200),
                Pic("🌻", 560, -210, 260),
                Pic("🍄", 780, -280, 150),
            ], 240, -215, "snail", ["rabbit", "🐶", "snail"],
                ["I'm not slow.", "I'm looking at the flowers."]),
            ("The seesaw needs a friend as heavy as Bear.", Place.Playground,
            [
                Pic("seesaw", 240, -170, 640),
                Friend("bear", -30, Pose.Sit, .62f, -150),
            ], 500, -20, "panda", ["panda", "pip", "mouse"],
                ["Hello up there!", "Oh. Now we're both down."]),
            ("A piano stands in the way. Who is as strong as an ox?", Place.Street, [Pic("grand-piano #4A3B5F", 540, -130, 440)], 150, -200, Ox, ["snail", Ox, "pip"],
                ["No problem.", "Shall I play something, too?"]),
            ("A kitten sits on a branch. Who is as gentle as a lamb?", Place.Garden, [Pic("🌳", 600, -60, 620), Pic("🐱", 450, -40, 180)], 190, -200,
                "bear", ["crocodile", "zarir", "bear"],
                ["Come to me, little one.", "Ouch! Your claws aren't gentle."]),
        ];
        // The screens are complete scenes of their own, with their own backdrop and drag
        // component, named "screen 1" to "screen 5". They are wrapped in Later, and s_parent
        // starts as an empty node that fills the space.
        var part = new C9_L20_V7
        {
            s_parent = new Node("screen").Fill(),
            obj = [.. asked.Select((a, i) => Later(Named($"screen {i + 1}", Screen(a.Line, a.Place, a.Seen, a.X, a.Y, a.Right, a.Cards, a.Says))))],
        };
        return On(Place.Park, Scene(part, [part.s_parent, .. part.obj]));

        // Turns one row into a playable scene. The component, its cards and the place they go to
        // are made first, since the scene then takes the nodes out of the component.
        static Node Screen(string line, Place place, Node[] seen, float x, float y, string right, string[] who, string[] says)
        {
            // For the other rows the right card's name is also the name of a voice. The ox is an
            // emoji here, so his two lines are spoken in the bear's voice.
            var voice = right == Ox ? "bear" : right;
            // One question, answered by for instance "mouse,place". The three cards are given the
            // same two lines, and the voice is that of the right helper on the wrong cards too.
            // dragItems and dragItemList are both built from who, which keeps data and node of a
            // card at the same index.
            var drag = new C9_L20_V7_Drag
            {
                dragMode = ITemDragDropMode.SizeRemainOneShow,
                problems = [Ask(line, $"{right},place")],
                dragItems = [.. who.Select(w => new Card
                {
                    _identifier = w,
                    _sprite = Looks(w),
                    _description = says[0],
                    _audio = Spoken(says[0], voice),
                    _rightdescription = says[1],
                    _rightaudio = Spoken(says[1], voice),
                })],
                dragItemList = [.. who.Select(w =>
                {
                    // From here the card is stripped down so that a figure, not a card, is
                    // dragged: the picture is stretched over the full 280 by 280 and the back is
                    // hidden. The lookups rely on the names DragCard gives its children, "face"
                    // with "Image" inside, and "back".
                    var card = DragCard(w, 280, 280, Looks(w));
                    card["face"]["Image"].Fill();
                    card["back"].Hide();
                    // Replaces the card's look with a colourless shape, so the area stays while
                    // nothing but the figure is seen.
                    return card.With(new Shape { Color = Color.Clear });
                })],
            };
            // The target itself has no colour; what the child sees is the ring below, drawn with
            // the same x, y and size. It must be set before slotItemList[0] is read for the scene,
            // and its name has to stay "place" to match the answer.
            PlacesFor(drag, Group("place", x, y, 320, 320, new Shape { Color = Color.Clear }));
            // The ring's radius of 160 is half of 320, which makes it a circle. It covers the
            // target completely, hence Touchable = false, so that it doesn't catch what is meant
            // for the place. The cards stand at -110, 220 and 550, 50 apart; the i - 1 counts on
            // three of them.
            var scene = Scene(drag,
                Group("seen", 0, 0, 0, 0, seen),
                drag.slotItemList[0],
                // The ring goes with the cards when somebody has come.
                Group("cards", 0, 0, 0, 0,
                [
                    Group("ring",
                        x, y, 320, 320,
                        new Shape { Color = Color.White.Fade(.45f), Radius = 160, Border = 8, BorderColor = Color.Yellow, Touchable = false }),
                    .. drag.dragItemList.Select((card, i) => Home(card, 220 + (i - 1) * 330, 300)),
                ]),
                Friend("mei", -740, Pose.Point, .95f));
            return On(place, scene);
        }

        // Names that are drawn as plain emoji are picked out first: "snail" becomes "🐌", while Ox
        // and "🐮" are their own picture. Other names, "panda" or Lion for example, go to Doing as
        // standing figures. A new card that is a bare emoji without poses has to be added to the
        // pattern.
        static Sprite Looks(string who) => who is Ox or "🐮" or "snail" ? who == "snail" ? "🐌" : who : Doing(who, Pose.Stand);
    }

    /// <summary>
    /// Each row is asked twice: which word fits the gap, and whether the finished sentence is true.
    /// Right is the index of the word that can stand between "as" and "as". Yes and No are not the
    /// two buttons but the replies to a right and a wrong answer: for the snail IsSo is false, so
    /// pressing No is right and brings the text in Yes.
    /// </summary>
    public Node V8()
    {
        (string Before, string After, string[] Words, int Right, bool IsSo, string Yes, string No, Node Page)[] asked =
        [
            ("A snail is as", "as a horse.", ["faster", "fast", "fastest"], 1, false, "Right. She isn't even as fast as my grandpa.",
                "Let them race, and look again!",
                Page(Place.Park, Pic("🐎", 420, -60, 620), Friend("snail", -480, size: 2.4f))),
            ("This hippo is as", "as Dad's car.", ["heavy", "heaviest", "heavier"], 0, true, "Yes, and it needs no petrol.", "It is! Don't let it sit on you.",
                Page(Place.Street, Pic("🦛", -420, -80, 680), Pic("🚗", 460, -130, 580))),
            ("Bear is as", "as a mouse when he sleeps.", ["quietly", "quieter", "quiet"], 2, false, "Listen: the windows are shaking!",
                "Then who is that? Chrrr!",
                Page(Place.Bedroom, Friend("bear", -60, Pose.SleepInBed, 1.5f), Friend("mouse", 640, Pose.Ears, 1.6f))),
            ("Two kilos of feathers are as", "as two kilos of stones.", ["stubborn", "heavy", "wise"], 1, true, "Correct, but you need a bigger bag.",
                "Both are two kilos. Put them on the scales!",
                Page(Place.Market, Pic("⚖️", 0, -160, 480), Pic("🪶", -540, 40, 480), Pic("🪨", 560, -190, 300))),
            ("Pip hides one biscuit, Fox hides ten. She is as", "as Fox.", ["sly", "long", "cold"], 0, false,
                "She isn't as sly as Fox. And where are the ten?", "Count the biscuits again!",
                Page(Place.Kitchen,
                [
                    Friend("pip", -560, Pose.Hold, 1.25f, holds: "🍪"),
                    Friend("fox", 160, Pose.Think, 1.25f),
                    .. InRows(10, 4, 130, 120, 640, -130).Select(at => Pic("🍪", at.X, at.Y, 130)),
                ])),
        ];
        // The middle line of the sentence as a fraction of the height. Both halves of the text,
        // the gap and the area that takes the word are measured from it, so the sentence moves as
        // a whole.
        const float y = .47f;
        var part = new C9_L20_V8 { s_parent = new Node("screen").Fill() };
        // Builds one record per row, with its picture and sentence. The group has the full World
        // size, unlike the zero-sized groups elsewhere, because the fractions inside need
        // something to be a fraction of, and they must line up with the gap, which is placed
        // outside the group.
        part.data = [.. asked.Select(a =>
        {
            // Puts the right word in: "A snail is as", "fast" and "as a horse." give "A snail is
            // as fast as a horse." The spaces come from here, so the parts are written without
            // them at the ends. The sentence may well be untrue; that is what the second question
            // is about.
            var whole = $"{a.Before} {a.Words[a.Right]} {a.After}";
            // sel_num is the number of the right button, 0 for Yes and 1 for No, and must agree
            // with the numbers given to Answer below. The snail's row gets 1, the hippo's 0.
            return new C9_L20_V8_Data
            {
                s_obj = Later(Group("seen", 0, 0, World.Width, World.Height,
                    Panel("picture", 190, 230, 700, 406, Color.White, new Springy(), Photo(a.Page, 0, 0, 670)),
                    Flat("paper", 215, -32, 1430, 140, Color.White.Fade(.92f), 40),
                    C9_L19.Fraction(Text(a.Before, 48, 0, 0, 0, align: Align.Right, weight: 800), .255f, y - .065f, .5f, y + .065f),
                    C9_L19.Fraction(Text(a.After, 48, 0, 0, 0, align: Align.Left, weight: 800), .7f, y - .065f, .975f, y + .065f))),
                txt = whole,
                sound = Spoken(whole),
                s_words = a.Words,
                drag_num = a.Right,
                sel_num = a.IsSo ? 0 : 1,
                right_answer = a.Yes,
                right_sound = Spoken(a.Yes),
                wrong_answer = a.No,
                wrong_sound = Spoken(a.No),
            };
        })];
        // One tile is made here although a row has three words, which travel separately in
        // s_words. It spans the full width, between .22 and .34 of the height, below the sentence.
        part.m_Input = Later(C9_L19.Fraction(C9_L19.WordTile(new C9_L20_V8_Idx()), 0, .22f, 1, .34f));
        // Number 0 is what sel_num holds for a true sentence, and the No button takes 1. Swap the
        // numbers and the right and wrong replies change places. Both buttons are wrapped in Later
        // because the word has to be found first.
        part.m_yesBtn = Later(Answer("Yes", 0, -40, Color.Green));
        part.m_noBtn = Later(Answer("No", 1, 430, Color.Orange));
        // Fits between the two halves of the sentence: the text stops at .5 and goes on at .7,
        // which leaves .01 free on either side. It is one node for the five rows, so Before and
        // After must keep these edges.
        var gap = C9_L19.Fraction(
            Group("Drop", 0, 0, 0, 0, new Shape { Color = "#FFE9A8", Radius = 30, Border = 6, BorderColor = Color.Yellow }),
            .51f, y - .055f, .69f, y + .055f);
        // The invisible group "takes" is larger than the yellow gap, .2 by .18 against .18 by .11,
        // so a word dropped slightly beside the gap still lands on it. The pictures of the rows
        // come from part.data, so that component and scene hold the same nodes.
        return On(Place.Classroom, Scene(part,
        [
            Host(),
            part.s_parent,
            gap,
            C9_L19.Fraction(Group("takes", 0, 0, 0, 0, new Shape { Color = Color.Clear }, new C9_L20_V8_Drag_Slot()), .5f, y - .09f, .7f, y + .09f),
            part.m_Input,
            part.m_yesBtn,
            part.m_noBtn,
            .. part.data.Select(d => d.s_obj),
        ]));

        // Makes a button whose number is compared with nothing here; it is simply passed on in
        // C_Btn_Sel, so the caller must keep it in step with sel_num.
        static Node Answer(string text, int number, float x, Color colour)
        {
            // Kept in a variable because it is needed twice: as a child of the panel, and as
            // r_Obj, by which C_Btn_Sel can reach it. Its size equals the panel's.
            var mark = RightMark(400, 140);
            return Panel(text,
                x, -240, 400, 140, colour, mark,
                Text(text, 80, 0, 0, 380, color: Color.White, weight: 800),
                new C_Btn_Sel { idx = number, r_Obj = mark },
                new Button());
        }
    }

    /// <summary>
    /// Ten pairs of a word and a picture, with the sentence that joins them. The two orders below
    /// refer to these rows by index, so adding or removing a pair means changing both.
    /// </summary>
    public Node V9()
    {
        (string Word, Sprite Picture, string Line)[] pairs =
        [
            ("busy", "🐝", "As busy as a bee!"),
            ("wise", "🦉", "As wise as an owl!"),
            ("brave", Lion, "As brave as a lion!"),
            ("gentle", Lamb, "As gentle as a lamb!"),
            ("sly", "🦊", "As sly as a fox!"),
            ("stubborn", Donkey, "As stubborn as a donkey!"),
            ("quiet", "🐁", "As quiet as a mouse!"),
            ("slow", "🐌", "As slow as a snail!"),
            ("strong", Ox, "As strong as an ox!"),
            ("proud", "🦚", "As proud as a peacock!"),
        ];
        // The counter's target is a node without size: its position is what matters. It is added
        // to the scene below as well, so that the position belongs to the same tree.
        var part = new C9_L20_V9 { wrongcount = 24, counterTargetPos = Group("counter to", 621, 462, 0, 0) };
        // Lays out the words in the first order and the pictures in the second; each must hold 0
        // to 9 once. No pair has the same position in both. Lay must come before the next
        // statement, which reads the card arrays. The example shown by the finger has to be a true
        // pair: entry 1 of the first order and entry 2 of the second are both 0, busy and the bee.
        // Reorder the cards and those two indexes must be found again.
        var sets = CardSets.Lay(part, 215, 1400, pairs, [3, 0, 8, 5, 1, 9, 6, 2, 7, 4], [6, 4, 0, 9, 2, 7, 5, 8, 1, 3]);
        (part.firstObj, part.secondObj, part.cursorObj) = (part.cardTextItems[1], part.cardImageItems[2], Later(Finger()));
        return WithGrowth(On(Place.Forest, Scene(part, [Host(), .. sets, part.counterTargetPos, part.cursorObj])), Grows.Tree);
    }
}
