namespace Kestova.Camps;

/// <summary>The pets have a race: run, hop, swim, fly, climb and walk.</summary>
public sealed class C2_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Run, dog, run!", "🐕");

    public override Place[] Places => [Place.Park, Place.Meadow, Place.Forest, Place.Playground, Place.River, Place.Hills, Place.Theatre, Place.LivingRoom];

    public override string[] Hosts => ["fox", "rabbit", "owl", "pip"];

    static readonly Word[] words =
    [
        new("run", "🏃🏻", "I run in the park.", "Run, run, run!"),
        new("hop", "🐇", "Rabbits hop.", "Hop, hop, hop!"),
        new("swim", "🏊🏻", "I swim in the sea.", "Swim, swim, swim!"),
        new("fly", "🕊️", "Birds fly.", "Fly, fly, fly!"),
        new("climb", "🧗🏻", "I climb up and up.", "Climb, climb, climb!"),
        new("walk", "🚶🏻", "I walk to school.", "Walk, walk, walk!"),
    ];

    static Node Hopping(string who, float from, float to, float at, float size = 1)
    {
        var friend = Friend(who, from, size: size);
        const int hops = 4;
        for (var i = 0; i < hops; i++)
            friend.Moves(from + (to - from) * (i + .5f) / hops, Ground + 150, at + i * .7f, .35f).Moves(from + (to - from) * (i + 1) / hops, Ground, at + i * .7f + .35f, .35f);
        return friend;
    }

    public Node V1() => Story(
        ([("fox", "A race! Dog, Rabbit and Snail."), ("fox", "Ready? One, two, three!")],
            Page(Place.Park, Friend("fox", 640, holds: "🏁"), Friend("🐶", -700, Pose.Cheer), Friend("rabbit", -330, Pose.Wave), Friend("snail", 60, size: 1.3f))),
        ([("fox", "Run, dog, run!")],
            Page(Place.Park, Friend("fox", 760, Pose.Cheer), Friend("🐶", -800, size: 1.15f).Moves(420, Ground, .5f, 2.2f), Big("💨", -880, -180, 190).Comes(1.2f))),
        ([("fox", "Hop, rabbit, hop!")],
            Page(Place.Hills, Hopping("rabbit", -780, 640, .5f, 1.25f), Big("🌷", -560, -290, 150), Big("🌷", 60, -300, 150), Big("🌷", 760, -290, 150))),
        ([("🐶", "Oh, a snack! I stop."), ("rabbit", "A carrot! I stop, too!")],
            Page(Place.Garden, Friend("🐶", -900).Walks(-420).Gets("🦴", 1.6f), Friend("rabbit", 900).Walks(300).Gets("🥕", 2.6f))),
        ([("snail", "I don't stop. I walk, and I walk, and I walk.")],
            Page(Place.Garden, Friend("🐶", -420, Pose.Sleep, y: -315), Friend("rabbit", 420, Pose.Sleep, y: -315), Big("💤", -300, 150, 170), Big("💤", 520, 130, 170), Friend("snail", -820, size: 1.4f).Moves(760, Ground - 25, .4f, 6))),
        ([("fox", "Snail is here! Snail is number one!"), ("snail", "Thank you! Now I sleep.")],
            Page(Place.Park, new Confetti(), Friend("fox", -700, Pose.Cheer), Friend("snail", -210, size: 1.9f), Big("🏆", 110, 230, 320).Comes(1), Friend("🐶", 370, Pose.Cheer, .9f).Comes(2), Friend("rabbit", 735, Pose.Cheer, .9f).Comes(2.4f))));

    public Node V2() => NameThem(words);

    public Node V3() => Dialogue(
        ("mouse", "Owl, do fish walk?", "🐟"),
        ("owl", "No! Fish swim.", "🌊"),
        ("mouse", "Do rabbits hop?", "🐇"),
        ("owl", "Yes! Rabbits hop, and dogs run.", "🐕"),
        ("mouse", "Do you climb up to your tree?", "🌳"),
        ("owl", "No, I don't climb. I fly!", "🪶"),
        ("mouse", "Who is that behind you?", "🐾"),
        ("owl", "It's the cat! Run, Mouse, run!", "🐈"));

    public Node V4() => Shadows(words);

    public Node V5() => FindThem(
    [
        new("bird", "🐦", "", "Who flies in the sky?"),
        new("monkey", "🐒", "", "Who climbs up the tree?"),
        new("fish", "🐟", "", "Who swims in the river?"),
        new("rabbit", "🐇", "", "Who hops in the grass?"),
        new("dog", "🐕", "", "Who runs and says woof?"),
        new("snail", "🐌", "", "Who is very, very slow?"),
    ], Place.River);

    // Written words fall into the box.
    public Node V6() => TapAndSee([.. words.Select(w => w with { Question = $"{w.Question} Find the word {Marked(w.Text)}." })], Then.FallsIn);

    public Node V7()
    {
        (string Word, string Ask, string Line)[] acts =
        [
            ("run", "The dog sees a ball!", "Run, dog, run!"),
            ("hop", "The rabbit is happy!", "Hop, rabbit, hop!"),
            ("swim", "Splash! We are in the sea!", "Swim, swim, swim!"),
            ("fly", "It has wings!", "Fly, little bird, fly!"),
            ("climb", "Up, up, up we go!", "Climb, climb, climb!"),
            ("walk", "Don't run! The baby sleeps.", "We walk, and we are quiet."),
        ];
        var part = new C2_L09_V7
        {
            run_sprites = [.. Enumerable.Range(0, 4).Select(i => (Sprite?)$"dog runs {i}")],
            hop_sprites = [.. Enumerable.Range(0, 6).Select(i => (Sprite?)$"rabbit hops {i}")],
            cards = [.. words.Zip(acts, (w, a) => new Card { _identifier = w.Text, _sprite = w.Picture, _rightdescription = a.Line, _rightaudio = Spoken(a.Line) })],
            problems = [.. new[] { 3, 0, 1, 4, 2, 5 }.Select(i => Ask($"{acts[i].Ask} Touch {Marked(acts[i].Word)}.", acts[i].Word))],
        };
        part.cardTransList = [.. words.Select((w, i) =>
        {
            var card = CardNode(w.Text, 225, 225, 195 + (i - 2.5f) * 245, -215);
            card.Add(Group("outline", 0, 0, 225, 225, new Shape { Color = Color.Clear, Radius = 50, Border = 8, BorderColor = "#BFD9F2", Touchable = false }));
            return card;
        })];
        part.char_Anim = new CharAnim { anim_interval = .11f };
        var actor = Later(Group("actor", 195, 160, 470, 470, new Picture { Touchable = false }, part.char_Anim));
        return On(Place.Theatre, Scene(part, [Host(), actor, .. part.cardTransList]));
    }

    public Node V8()
    {
        (string Pet, Sprite Picture, string Place, Sprite Where, string Line)[] homes =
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
        int[] order = [3, 0, 5, 1, 4, 2, 8, 6, 9, 7];
        var part = new C2_L09_V8
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragItems = [.. homes.Select(h => new Card { _identifier = h.Pet, _sprite = h.Picture })],
            dragItemList = [.. homes.Select(h => DragCard(h.Pet, 200, 200, h.Picture))],
            slotItems = [.. homes.Select(h => new Card { _identifier = h.Place })],
            slotItemList = [.. homes.Select(h => Group(h.Place, 0, 0, 280, 300, new Shape { Color = "#FFFDF6", Radius = 50, Shadow = 8 },
                h.Where.Name == "pond" ? Pill("pond", 0, -60, 250, 130, "#6CC5F5") : Pic(h.Where, 0, 0, 245),
                Later(h.Pet, Pic(h.Picture, 0, h.Place is "door" or "tree" or "pond" or "bath" ? -20 : 55, 165, new PopUp()))))],
            problems = [.. homes.Select(h => Ask(h.Line, $"{h.Pet},{h.Place}"))],
        };
        Node Panel(Place place, int from, int to)
        {
            var count = to - from;
            foreach (var (i, x) in SideBySide(count, 1740f / count).Index()) part.slotItemList[from + i].Position = new(x, i % 2 == 0 ? 175 : 95);
            return Page(place, [.. part.slotItemList[from..to], .. order[from..to].Zip(SideBySide(count, 270), (pet, x) => Home(part.dragItemList[pet], x, -225))]);
        }
        return WithCounter(Scene(part, part.panel_1 = Panel(Place.LivingRoom, 0, 6), part.panel_2 = Panel(Place.Garden, 6, 10)), part);
    }
}
