/*
 * Holds a lesson on six verbs of movement: its data, and the methods V1 to V8, each of which
 * builds one activity as a Node. The words array feeds the naming, shadow, reading and acting
 * activities, and homes feeds the one where pets are brought to their places. V7 and V8 fill the
 * public fields of C2_L09_V7 and C2_L09_V8, whose overrides then run the play. Many lists are
 * joined by index or by a text key, so order and spelling in the two arrays count as much as the
 * content.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The pets have a race: run, hop, swim, fly, climb and walk.</summary>
public sealed class C2_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Run, dog, run!", "🐕");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Meadow,
        Place.Forest,
        Place.Playground,
        Place.River,
        Place.Hills,
        Place.Theatre,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["fox", "rabbit", "owl", "pip"];

    /// <summary>
    /// The text of a word is also a key. V7 makes it the card's identifier, and C2_L09_V7 picks the
    /// animation by it, with "walk" as the fallback. The order counts too, because V7 zips this
    /// array with its acts.
    /// </summary>
    static readonly Word[] words =
    [
        new("run", Doing("🐶", Pose.Run), "I run in the park.", "Run, run, run!"),
        new("hop", Doing("rabbit", Pose.Jump), "Rabbits hop.", "Hop, hop, hop!"),
        new("swim", Doing("jun", Pose.Swim), "I swim in the sea.", "Swim, swim, swim!"),
        new("fly", Doing("owl", Pose.Fly), "Birds fly.", "Fly, fly, fly!"),
        new("climb", Doing("panda", Pose.Climb), "I climb up and up.", "Climb, climb, climb!"),
        new("walk", Doing("mei", Pose.Walk), "I walk to school.", "Walk, walk, walk!"),
    ];

    /// <summary>
    /// Splits the way into four equal hops of .5 each, half of it rising to Ground + 150 and half
    /// coming down. From -780 to 540 at .1, a hop is 330 long: the first is highest at x -615 at
    /// .35, lands at -450 at .6 with its sound, and the last lands at 2.1.
    /// </summary>
    static Node Hopping(string who, float from, float to, float at, float size = 1)
    {
        var friend = Friend(who, from, Pose.Jump, size);
        const int hops = 4;
        // The product with the float distance is formed before the division, so nothing is lost.
        // With brackets around (i + 1) / hops it would be integer division, giving 0 for the first
        // three hops.
        for (var i = 0; i < hops; i++)
            friend
                .Moves(from + (to - from) * (i + .5f) / hops, Ground + 150, at + i * .5f, .25f)
                .Moves(from + (to - from) * (i + 1) / hops, Ground, at + i * .5f + .25f, .25f).Sounds("fx:bounce", at + i * .5f + .5f);
        // The results of the chained calls in the loop are dropped, so this relies on Moves and
        // Sounds changing the friend itself.
        return friend;
    }

    /// <summary>
    /// Times within a page are set by hand and depend on each other. On the snack page the dog gets
    /// its bone at 1.3 and eats from 1.8, and the rabbit gets its carrot at 2.6 and eats from 3.2.
    /// Shift one and its partner has to follow.
    /// </summary>
    public Node V1() => Story(
        ([("fox happy", "A race! Dog, Rabbit and Snail."), ("fox", "Ready? One, two, three!")],
            Page(Place.Park,
                Pic("🏁", 620, 330, 260).Wobbles(24, .5f, .3f).Wobbles(24, 1.6f, .3f).Wobbles(40, 3.4f, .2f),
                Friend("fox", 640, Pose.Cheer),
                Friend("🐶", -700, Pose.Cheer).Does(Pose.Knees, 2.6f),
                Friend("rabbit", -330, Pose.Wave).Does(Pose.Knees, 2.6f),
                Friend("snail", 60, size: 1.3f).Wobbles(5, 3))),
        ([("fox", "Run, dog, run!")],
            Page(Place.Park,
                Friend("fox", 760, Pose.Cheer),
                Big("💨", -780, -180, 230).Comes(.5f),
                Friend("🐶", -800, Pose.Run, 1.15f).Moves(380, Ground, .1f, 1.7f))),
        ([("fox", "Hop, rabbit, hop!")],
            Page(Place.Hills,
                Big("🌷", -560, -290, 150),
                Big("🌷", 60, -300, 150),
                Big("🌷", 760, -290, 150),
                Hopping("rabbit", -780, 540, .1f, 1.25f))),
        ([("🐶 hungry", "Oh, a snack! I stop."), ("rabbit yummy", "A carrot! I stop, too!")],
            Page(Place.Garden,
                Friend("🐶", -900, Pose.Run).Walks(-420).Gets("🦴", 1.3f).Does(Pose.Eat, 1.8f),
                Friend("rabbit", 900, Pose.Jump).Walks(300).Gets("🥕", 2.6f).Does(Pose.Eat, 3.2f))),
        ([("snail proud", "I don't stop. I walk, and I walk, and I walk.")],
            Page(Place.Garden,
                Friend("🐶", -420, Pose.Sleep, y: -185),
                Friend("rabbit", 420, Pose.Sleep, y: -185),
                Big("💤", -300, 270, 170),
                Big("💤", 520, 250, 170),
                Friend("snail", -820, size: 1.5f).Moves(760, Ground - 15, .2f, 5.5f),
                Pic("✨", 60, -60, 130).Comes(2.6f).Leaves(3.4f))),
        ([("fox surprised", "Here comes Snail! Snail wins!"), ("snail", "Thank you! Now I'm tired, too.")],
            Page(Place.Park,
                new Confetti(),
                Friend("fox", -700, Pose.Cheer),
                Friend("snail", -210, size: 1.9f).Turns(-8, 3.6f, .6f),
                Big("🏆", 110, 230, 320).Comes(.6f),
                Big("💤", -60, 300, 170).Comes(4.2f),
                Friend("🐶", 1250, Pose.Run, .9f).Walks(370, 1).Does(Pose.Clap, 3),
                Friend("rabbit", 1500, Pose.Run, .9f).Walks(735, 1).Does(Pose.Clap, 3))));

    public Node V2() => NameThem(words);

    // There is a brook, and a tree to climb.
    public Node V3() => Dialogue(
        ("mouse thinks at -420", "Owl, do fish walk?", "owl at 430"),
        ("owl laughs", "No! Fish swim.", "🐟 at 10 60 size .9 turns 35, 💦 at -260 -60 size .8, mouse surprised"),
        ("mouse eyes", "And rabbits? Do rabbits walk?", "🐟 at 190 -290 size .6 turns 0, 💦 goes"),
        ("owl points", "No, rabbits hop, and dogs run!",
            "🐟 goes, 🐇 at -170 -190 size .9, 🐕 at 130 -210 size .95, 🧣 at 30 -272 size .36, mouse laughs"),
        ("mouse proud climbs at -690 up 170", "I can climb! Do you climb, Owl?", "🐇 goes, 🐕 goes, 🧣 goes"),
        ("owl happy flies at -200 up 130", "No, I don't. I fly!", "mouse surprised climbs"),
        ("owl worried flies at 150", "Mouse! Who is that behind you?", "🐈 at -800 -190 size 1, mouse surprised climbs"),
        ("mouse scared runs at 330 down 170", "A cat! Run, Mouse, run!", "🐈 at -150 -220, 🧢 at -48 -62 size .34, owl laughs at 660 down 130"))
        .Behind(
            Pic("🌳", -700, 90, 900),
            Oval(60, -300, 760, 120, "#7CD0F5", "#3D9BE0"));

    // Each of them crosses the stage, and does it.
    public Node V4() => Shadows(words).ToldOn(
        Page(Place.Park,
            Friend("🐶", -1100, Pose.Run, 1.15f).Moves(420, Ground, .1f, 1.9f),
            Pic("⚽", -500, -290, 130).Moves(780, -290, 0, 1.9f).Turns(900, 0, 1.9f)),
        Page(Place.Hills, Hopping("rabbit", -800, 300, 0, 1.25f)),
        Page(Place.Sea, Friend("jun", -500, Pose.Swim, 1.05f, -190).Moves(450, -190, 0, 3)),
        Page(Place.Hills, Friend("owl", -700, Pose.Fly, 1.1f, -330).Moves(160, -250, 0, 1.8f), Pic("🐦", 800, 300, 210).Moves(480, 260, 0, 1.8f)),
        Page(Place.Playground, Friend("panda", 0, Pose.Climb, 1.1f)),
        Page(Place.SchoolYard, Friend("mei", -600, Pose.Walk, 1.15f).Moves(150, Ground, 0, 2.6f), Friend("owl", 700, Pose.Wave))).In(Mood.Evening).WithoutCards(
        [
            // In the evening a sheet hangs between the trees, as in a cinema.
            Box(0, 400, World.Width, 8, 4, "#FFFFFFB0"),
            Box(0, 235, 1790, 320, 30, "#FFFDF2", "#FFE9B0"),
            .. SideBySide(7, 285).Select(x => Box(x, 395, 22, 62, 8, "#E0A36B", "#B5754A")),
        ]);

    // Everybody is where they like to be.
    // Whoever is found shows how they go.
    public Node V5()
    {
        // These are functions and not variables because each animal is needed twice, at rest and
        // in motion. Adding a motion changes the node it is called on, so a shared node would move
        // in both.
        static Node Bird() => Pic("🐦", -330, 330, 240);
        static Node Monkey() => Pic("🐒", 660, 100, 290);
        static Node Fish() => Pic("🐟", -60, -210, 240);
        static Node Rabbit() => Pic("🐇", 160, 110, 260);
        static Node Dog() => Pic("🐕", -640, 25, 300);
        static Node Snail() => Pic("🐌", 640, -200, 320);
        // The fish is back where it began at 1.3 and the dog at 1.4, but the monkey stays up in
        // the tree at y 330 and the snail stays at 600. The second text of a question must equal
        // the name given to Playing.
        return new CardQuizPart().LooksFor(Place.River,
            [
                Cut("M -380 0 Q -230 -210 0 -210 Q 230 -210 380 0 Z", 0, "#9BDD7C", "#7CCB5C").At(160, -150),
                Pic("🌳", 660, 110, 820),
            ],
            [
                Playing("bird", -330, 330, 230, 230, Bird(), Bird().Loops(190)),
                Playing("monkey", 660, 100, 260, 280, Monkey(), Monkey().Moves(660, 330, .1f, .8f).Wobbles(10, 1)),
                Playing("fish", -60, -210, 230, 200, Fish(), Fish().Moves(-330, -180, .1f, .4f).Moves(-560, -230, .5f, .4f).Moves(-60, -210, 1, .3f)),
                Playing("rabbit", 160, 110, 240, 240, Rabbit(), Rabbit().Bobs(-70, 120, .1f, .2f).Bobs(70, 120, .6f, .2f).Bobs(0, 120, 1.1f, .2f)),
                Playing("dog", -640, 25, 280, 280, Dog(), Dog().Moves(-800, 25, .1f, .2f).Moves(-300, 25, .3f, .6f).Moves(-640, 25, 1, .4f)),
                // It really moves.
                Playing("snail", 640, -200, 300, 290, Snail(), Snail().Moves(600, -200, .1f, 2)),
            ],
            ("Who climbs up the tree?", "monkey"),
            ("Who swims in the river?", "fish"),
            ("Who hops in the grass?", "rabbit"),
            ("Who runs and says woof?", "dog"),
            ("Who is very, very slow?", "snail"),
            ("Who flies in the sky?", "bird"));
    }

    // A written word turns over, and falls into the box.
    public Node V6() => TapAndSee([.. words.Select(w => w with { Question = $"{w.Question} Find the word {Marked(w.Text)}." })], Then.FallsIn);

    /// <summary>
    /// Makes the part with its data first, then the card nodes and the actor, and last the scene
    /// that holds those same nodes. Cards come from words zipped with acts, and Zip stops at the
    /// shorter list, so a word without an act would get a node on the stage but no card behind it.
    /// </summary>
    public Node V7()
    {
        (string Word, string Ask, string Line)[] acts =
        [
            ("run", "The dog sees a ball!", "Run, dog, run!"),
            ("hop", "The rabbit is happy!", "Hop, rabbit, hop!"),
            ("swim", "Splash! We are in the sea!", "Swim, swim, swim!"),
            ("fly", "It has wings!", "Fly, little bird, fly!"),
            ("climb", "Up, up, up we go!", "Climb, climb, climb!"),
            ("walk", "Don't run! The baby is asleep.", "We walk, and we are quiet."),
        ];
        // Asks for six frames by name, "dog runs 0" to "dog runs 5". Runners paints them under
        // exactly these names, and a seventh one painted there would not be played.
        static List<Sprite?> Frames(string name) => [.. Enumerable.Range(0, 6).Select(i => (Sprite?)$"{name} {i}")];
        // The questions come in the order fly, run, hop, climb, swim, walk, given as indices into
        // acts. Each answer is the act's Word, which has to equal the _identifier of a card, taken
        // from words.
        var part = new C2_L09_V7
        {
            run_sprites = Frames("dog runs"),
            hop_sprites = Frames("rabbit hops"),
            swim_sprites = Frames("jun swims"),
            fly_sprites = Frames("owl flies"),
            climb_sprites = Frames("panda climbs"),
            walk_sprites = Frames("mei walks"),
            cards = [.. words.Zip(acts,
                (w, a) => new Card { _identifier = w.Text, _sprite = w.Picture, _rightdescription = a.Line, _rightaudio = Spoken(a.Line) })],
            problems = [.. new[] { 3, 0, 1, 4, 2, 5 }.Select(i => Ask($"{acts[i].Ask} Touch {Marked(acts[i].Word)}.", acts[i].Word))],
        };
        part.cardTransList = [.. words.Select((w, i) =>
        {
            // The 2.5 is the middle of the indices 0 to 5, so the row is centred on x 195, under
            // the actor. It runs from -417.5 to 807.5, with 20 between cards of 225. Seven words
            // would need 3 here.
            var card = CardNode(w.Text, 225, 225, 195 + (i - 2.5f) * 245, -215);
            // The name "outline" is looked up by C2_L09_V7, which hides the frame while a right
            // card is marked and lists cards that have none. The frame cannot be touched, so it
            // doesn't take the tap meant for the card.
            card.Add(Group("outline", 0, 0, 225, 225,
                new Shape { Color = Color.Clear, Radius = 50, Border = 8, BorderColor = "#BFD9F2", Touchable = false }));
            return card;
        })];
        // Has to exist before the actor, which takes it in as a component. The part later reaches
        // the actor's Picture through this object's Node.
        part.char_Anim = new CharAnim { anim_interval = .11f };
        // The Picture starts without a sprite. ClickedRight gives it the picture of the tapped
        // card, and Mark switches the whole node on and off.
        var actor = Later(Group("actor", 195, 185, 570, 570, new Picture { Touchable = false }, part.char_Anim));
        return On(Place.Theatre, Scene(part, [Host(), actor, .. part.cardTransList]));
    }

    /// <summary>
    /// The first six live in the house and the last four in the garden. V8 cuts the array at 6 and
    /// C2_L09_V8 changes panels at the same number, so a new pet in the house shifts both. The
    /// third word of a line must be the verb, because Acts reads it there.
    /// </summary>
    static readonly (string Pet, Sprite Picture, string Place, Sprite Where, string Line)[] homes =
    [
        ("fish", "🐟", "bath", "🛁", "The fish swims in the bath."),
        ("cat", "🐈", "chair", "🪑", "The cat climbs on the chair."),
        ("dog", "🐕", "door", "🚪", "The dog runs to the door."),
        ("rabbit", "🐇", "bed", "🛏️", "The rabbit hops onto the bed."),
        ("bird", "🐦", "window", "🪟", "The bird flies to the window."),
        ("mouse", "🐁", "cheese", "🧀", "The mouse walks to the cheese."),
        ("duck", "🦆", "pond", "pond", "The duck swims in the water."),
        ("bee", "🐝", "flower", "🌻", "The bee flies to the flower."),
        ("squirrel", "🐿️", "tree", "🌳", "The squirrel climbs up the tree."),
        ("frog", "🐸", "mushroom", "🍄", "The frog hops onto the mushroom."),
    ];

    // It does what its line says, and once more for the feast at the end.
    static Node Acts(Node pet, string line, float at)
    {
        // The place is read before any motion is added, and the motions are reckoned from it.
        // Those made with Moves also end there, so Acts can be called on the same pet again for a
        // later time.
        var home = pet.Position;
        // Splitting "The cat climbs on the chair." at the spaces gives "climbs" at index 2. A line
        // of fewer than three words would throw, and a verb without a case of its own, such as
        // "walks", gets the slow walk, which ends 1.5 after its start.
        return line.Split(' ')[2] switch
        {
            "swims" => pet.Bobs(home, 55, 0, at, .35f).Bobs(home, -55, 0, at + .7f, .35f).Bobs(home, 0, 60, at + 1.4f, .2f),
            "hops" => pet.Bobs(home, 0, 110, at, .2f).Bobs(home, 0, 90, at + .45f, .2f).Bobs(home, 0, 60, at + .9f, .15f),
            "flies" => pet.Moves(home.X - 90, home.Y + 60, at, .3f).Moves(home.X, home.Y + 120, at + .3f, .3f)
                .Moves(home.X + 90, home.Y + 60, at + .6f, .3f).Moves(home.X, home.Y, at + .9f, .3f),
            "climbs" => pet.Moves(home.X, home.Y - 90, at, .05f).Moves(home.X, home.Y - 45, at + .2f, .3f).Moves(home.X, home.Y, at + .7f, .3f),
            "runs" => pet.Moves(home.X - 150, home.Y, at, .05f).Moves(home.X, home.Y, at + .1f, .4f).Wobbles(9, at + .6f),
            _ => pet.Moves(home.X - 80, home.Y, at, .05f).Moves(home.X, home.Y, at + .2f, 1.3f),
        };
    }

    /// <summary>
    /// Puts ten pets and their homes into one part, shares them out over two panels, and builds a
    /// separate feast picture for the end.
    /// </summary>
    public Node V8()
    {
        // Mixes the row of pets so that it doesn't follow the homes above it. The first six
        // entries are the indices 0 to 5 and the rest 6 to 9. This must stay so, or a pet would
        // stand in a panel that lacks its home.
        int[] order = [3, 0, 5, 1, 4, 2, 8, 6, 9, 7];
        // In the house things stand on the floor, and in the garden on hills. Only the window hangs on the wall.
        static Node Home(string place, Sprite where) => Group("where", 0, 0, 0, 0,
            place is "pond" or "flower" or "tree" or "mushroom"
                ? Cut("M -215 200 Q -180 -20 0 -20 Q 180 -20 215 200 Z", 0, "#B4EB94", "#7CCB5C").At(0, -125)
                : Oval(0, -142, 270, 34, Color.Ink.Fade(place == "window" ? 0 : .14f)),
            where.Name == "pond" ? Oval(0, -130, 310, 90, "#8FD6FF", "#3D9BE0") : Pic(where, 0, 0, 300));
        // At the door, tree, pond and bath the pet is drawn lower, at -20 and not 65. Slots and
        // feast both use this, so a pet sits at the same height in each.
        static Node Arrived(string pet, Sprite picture, string place) => Pic(picture,
            0, place is "door" or "tree" or "pond" or "bath" ? -20 : 65, 190,
            new PopUp());
        // The lists all come from homes in the same order, so one index means the same pet in
        // each. A question's answer joins both identifiers with a comma, as in "fish,bath", and
        // must match the _identifier of the dragged item and of the slot.
        var part = new C2_L09_V8
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragItems = [.. homes.Select(h => new Card { _identifier = h.Pet, _sprite = h.Picture })],
            dragItemList = [.. homes.Select(h => DragCard(h.Pet, 200, 200, h.Picture))],
            slotItems = [.. homes.Select(h => new Card { _identifier = h.Place })],
            slotItemList = [.. homes.Select(h => Group(h.Place, 0, 0, 280, 300,
                new Shape { Color = Color.Clear },
                Home(h.Place, h.Where),
                Later(h.Pet, Acts(Arrived(h.Pet, h.Picture, h.Place), h.Line, .2f))))],
            problems = [.. homes.Select(h => Ask(h.Line, $"{h.Pet},{h.Place}"))],
        };
        // The wall reaches from the floor line up to 540, and the boards reach down from it by
        // depth. House(20, 560) gives a wall 520 high centred at 280, with boards down to -540.
        // House(120, 60) leaves only a strip of boards from 120 to 60.
        static Node[] House(float floor, float depth) =>
        [
            Box(0, (floor + 540) / 2, World.Width, 540 - floor, 0, "#FFF0DC", "#FFDDBB"),
            Laid("corners", (floor + 540) / 2, World.Width, 540 - floor, Color.White),
            Laid("boards", floor - depth / 2, World.Width, depth, "#F2BE8C"),
            Box(0, floor, World.Width, 18, 0, Color.White),
        ];
        // One picture has to fill very different areas, such as boards 560 or 60 deep, so its
        // proportions are not kept.
        static Node Laid(string piece, float y, float width, float height, Color color) =>
            Group(piece, 0, y, width, height, new Picture($"scenery/{piece}") { KeepAspect = false, Color = color, Touchable = false });
        // Takes the homes from index from up to, but not including, to. It reads and places nodes
        // that already hang in part, so part must be filled before the first call.
        Node Panel(Place place, int from, int to)
        {
            var isHouse = place == Place.LivingRoom;
            var count = to - from;
            // The homes share 1740 evenly: six stand 290 apart, four 435 apart. In the garden they
            // alternate between 175 and 95, and in the house only the window is raised, to 225.
            // There homes[i] needs no offset because the house starts at index 0.
            foreach (var (i, x) in SideBySide(count, 1740f / count).Index()) part.slotItemList[from + i].Position = new(x, !isHouse ? i % 2 == 0 ? 175 : 95 : homes[i].Place == "window" ? 225 : 120);
            // The numbers in order count through all the pets, not within the panel: the garden's
            // row begins with 8, the squirrel.
            return Page(place,
            [
                .. isHouse ? [.. House(20, 560), Laid("rug", -215, 1800, 300, "#B5DAF9"), Pic("🖼️", -420, 400, 160)] : Array.Empty<Node>(),
                .. part.slotItemList[from..to],
                .. order[from..to].Zip(SideBySide(count, 270), (pet, x) => Kit.Home(part.dragItemList[pet], x, -225)),
            ]);
        }
        // At last all of them move at once.
        var feast = Page(Place.Garden,
            [
                .. House(120, 60),
                .. homes.Zip(InRows(10, 5, 360, 400, 0, 20), (h, at) => Group("home", at.X, at.Y, 0, 0,
                    Home(h.Place, h.Where),
                    Enumerable.Range(0, 3).Aggregate(Arrived(h.Pet, h.Picture, h.Place), (pet, time) => Acts(pet, h.Line, .3f + time * 1.6f)))),
            ]);
        // The panels are stored in part while the scene is being put together, because
        // NextQuestion needs them to change from house to garden. The feast has pets and homes of
        // its own, and each pet there acts three times, at .3, 1.9 and 3.5.
        return WithCounter(
            Scene(part, part.panel_1 = Panel(Place.LivingRoom, 0, 6), part.panel_2 = Panel(Place.Garden, 6, 10)),
            part, feast).Ends("fox", "Run, hop, swim and fly! Good night, pets!");
    }
}
