/*
 * Builds the eight exercises of a jungle lesson, V1 to V8, each as a tree of nodes. V1 and V2 set
 * up parts of their own with told lines and nodes; the others hand their data to shared builders
 * such as Dialogue, HearAndTap and ReadTheCard. V4, V5 and V7 draw on the same five words. Lines,
 * pictures and pages are often matched by position, so a list can't be reordered alone. Paint
 * registers pictures by name when the assembly loads, and the exercises ask for them by that name,
 * so both sides must change together.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Monkey swings from tree to tree. The last bridge has teeth!</summary>
public sealed class C3_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Through the jungle", "🌴");

    public override Place[] Places => [Place.Jungle, Place.Zoo, Place.Jungle, Place.River, Place.Jungle, Place.Jungle, Place.River, Place.River];

    public override string[] Hosts => ["pip", "fox", "owl", "pip", "rabbit", "bear", "mouse", "🐵"];

    // His head alone could be a mask.
    static readonly Sprite lion = Doing("🦁", Pose.SitOnTheGround), crocodile = "crocodile in the river", jungle = "jungle with palms";

    /// <summary>
    /// Static fields are filled from top to bottom, and these words use lion and crocodile, so
    /// those must stay declared above. V5 picks by number (words[3] is the crocodile) and V4 gives
    /// Retold its entries in this order.
    /// </summary>
    static readonly Word[] words =
    [
        new("lion", lion, "The lion can say: Roar!", "Who can say: Roar?"),
        new("giraffe", "🦒", "The giraffe has a long neck.", "Who has a very long neck?"),
        new("hippo", "🦛", "The hippo is big, and it can swim.", "Who is big and grey, and can swim?"),
        new("crocodile", crocodile, "The crocodile has many teeth.", "Who is long and green, and has many teeth?"),
        new("parrot", "🦜", "The parrot can fly and speak.", "Who can fly, and say hello?"),
    ];

    public Node V1()
    {
        // 300 is also the distance between the animals below. In section 2 the guide has moved to
        // 750 - 2 * 300 = 150, right above the giraffe, so change both numbers together.
        var part = new C3_L07_V1 { isAutoLoad = true, leftMoveAmount = 300 };
        (Sprite Who, string Line, string Says)[] way =
        [
            ("🌴", "I'm Monkey. I live in the jungle. I want to visit Parrot!", "🥥"),
            (lion, "I can see a lion. Hello, Lion!", "Roar!"),
            ("🦒", "I can see a giraffe. She can eat from the trees.", "Yum!"),
            ("🦛", "There is the river. Can a hippo swim? Yes, it can!", "Splash!"),
            (crocodile, "A bridge! Oh! It has teeth! Hello, Crocodile!", "Snap!"),
            ("🦜", "Jump! Here I am, Parrot!", "Hello!"),
        ];
        // PlayAnim waits for the clip with the section's number before anybody moves; taking the
        // lines from the same list as the pictures keeps the two in step.
        Tell(part, [.. way.Select(w => ("rabbit", w.Line))]);
        // On its rope it has more room for a swing.
        Node Hanging(params IEnumerable<IPiece?> with) => AsOne(
        [
            Pill("rope", 18, 290, 18, 460, "#6B8E3D"),
            Pic("🐒", 0, 0, 270),
            .. with,
        ]);
        // The guide needs both looks, since Move switches between "stand" and "anim" by name and
        // Lacks reports a missing one. Only the second has the heart, so it is seen just while the
        // guide moves.
        part.angelTransform = Group("monkey", 750, 215, 270, 270, Named("stand", Hanging()), Later("anim", Hanging(Big("💛", -120, 150, 100))));
        // The part takes its sections from the first children, one for each line, so the guide
        // must come after all six.
        return On(Place.Jungle, Scene(part, [.. way.Select((w, i) =>
        {
            Node Picture()
            {
                // Big pictures are raised so that their feet stay near the others': the giraffe's
                // lower edge is at 60 - 205 = -145, a small animal's at 0 - 142.5. It is called
                // once for each look, which gives both a picture of their own.
                return i switch { 0 => Pic(w.Who, 0, 130, 600), 2 => Pic(w.Who, 0, 60, 410), _ => Pic(w.Who, 0, 0, 285) };
            }
            // The first palm is there from the beginning, and Parrot sits high up.
            var (x, y) = i == 5 ? (-500, 225) : (750 - i * 300, -200);
            // The track below finds its target by the name "hops". The word or coconut lies inside
            // that group and so hops along, while the group around it, with the Animator, stays in
            // place.
            var animal = Group(w.Who.Name, x, y, 285, 285, new Springy(),
                Named("stand", Group("", 0, 0, 285, 285, Picture())),
                Later("anim", Group("", 0, 0, 285, 285, Group("hops", 0, 0, 285, 285,
                    Picture(),
                    w.Says == "🥥" ? Pic("🥥", -110, 60, 90) : Text(w.Says, 72, 0, 185, 300, 90, Color.White, weight: 800)), new Animator
                {
                    Motions = [new()
                    {
                        // Up 40 by .2 seconds, down again at .45, then a rest until .7 before the
                        // loop starts over.
                        Name = "hop",
                        Length = .7f,
                        Loop = true,
                        Tracks = [Track.Of("hops", Moves.Y, (0, 0), (.2f, 40), (.45f, 0), (.7f, 0))],
                    }],
                })));
            // The hippo brings the river, and the next one lies over it like a bridge.
            if (i == 3) animal.Add(Scenic.Oval(-150, -100, 800, 130, "#58BFFF", "#3FA6EE")).Index = 0;
            // Init waits 1.5 seconds before the first section begins; the first picture is there
            // in that time, and the rest wait for their turn.
            return i == 0 ? animal : Later(animal);
        }), part.angelTransform]));
    }

    // They stand behind the zoo's fence, and the child's row is the animals themselves.
    public Node V2()
    {
        var part = new C3_L07_V2 { isAnimation = true };
        // Six lines for six animals, in the order of the row below: a line and its animal share
        // one number.
        Tell(part,
            "This is the lion.",
            "This is the giraffe.",
            "This is the hippo.",
            "This is the crocodile.",
            "This is the parrot.",
            "And I'm Monkey! Can you say our names?");
        (Sprite Picture, float Y, float Size)[] row =
            [(lion, -175, 300), ("🦒", -75, 450), ("🦛", -215, 300), (crocodile, -150, 310), ("🦜", -205, 260), ("🐒", -150, 290)];
        // The middles go from -750 to 750 in steps of 300, and a frame is 290 wide, so 10 stay
        // free between neighbours. ClickItem gets the place in the row, which must be the number
        // of the line that names the animal.
        part.itemsList = [.. row.Select((animal, i) => Group($"animal {i}",
            -750 + i * 300, animal.Y, 290, animal.Size, new Shape { Color = Color.Clear },
            Pic(animal.Picture, 0, 0, animal.Size),
            RightMark(290, animal.Size)).Calls(part.ClickItem, i))];
        // The row begins outside the picture on the right: with the group at 2000, even the first
        // animal's middle is at 2000 - 750 = 1250.
        return Scene(part, Group("animals", 2000, 0, 1800, 700, part.itemsList), new Backdrop(Place.Zoo));
    }

    /// <summary>
    /// Each step has the speaker with a pose, the line, and what changes on the stage. Things stay
    /// as they are until a later step moves them or says "goes": the push tilts the tree and shifts
    /// Parrot to -310 205, and the next step must put both back. At the end Parrot has come down to
    /// Lion, which answers the question of the first line.
    /// </summary>
    public Node V3() => Dialogue(
        ("🦁 sad right", "Can you see my friend Parrot?",
            "🌴 at -70 0 size 2.1, 🦜 at -560 250 size .5, 💤 at -440 370 size .25, owl tired at 560 -110 sits"),
        ("owl tired", "No, I can't. Is she in the tree?", "🦁 worried"),
        ("🦁 effort pushes at 🌴 at -440", "No! Is she in the river?",
            "🌴 turns -5, 🦜 at -310 205, 💤 at -440 330, 🥥 at -260 -310 size .35, owl surprised"),
        ("owl laughs", "No! Parrots can't swim.",
            "🦁 surprised at -580, 🌴 turns 0, 🦜 at -560 250, 💤 at -440 370, 🥥 goes, crocodile in the river at 230 -230 size .85"),
        ("🦁 cries", "Where is she? I can't find her.", "crocodile in the river goes, 💤 goes, 🦜 at -560 360 size .6"),
        ("owl points", "Look up, Lion! What is that on your head?", "🦁 surprised"),
        ("🦁 happy cheers", "Oh! Hello, Parrot!", "🦜 at -330 170 size .8, owl laughs"))
        .Behind(Pic("branch", 620, -150, 620))
        .Speaks("🦁", with: "dad");

    // Each is where it belongs, and calls when it is told about and when it is found.
    public Node V4()
    {
        // The fourth entry is the crocodile's, as the words stand in that order.
        var scene = HearAndTap(words.Retold("", "", "", "Where is the crocodile? In the river!", ""), Place.River)
            .Placed(
                ("lion", -700, -190, 330),
                ("giraffe", -330, 70, 480),
                ("hippo", 130, -100, 330),
                ("crocodile", 560, -170, 370),
                ("parrot", 690, 270, 230))
            .Lying(Group("trees", 0, 0, 0, 0, Pic("🌳", 700, 80, 640)));
        // The animals are looked up by the text of their words, so a renamed word must be renamed
        // here and in Placed too. What is added to "right" belongs to the look for a right answer,
        // and what is added to "face" to the animal itself.
        var animals = scene["Panel"];
        foreach (var (name, says) in new[]
        {
            ("lion", "Roar!"),
            ("giraffe", "Yum!"),
            ("hippo", "Splash!"),
            ("crocodile", "Snap!"),
            ("parrot", "Hello!"),
        })
            animals[name]["right"].Add(Text(says, 64, 0, 195, 330, 90, Color.White, weight: 800));
        // She looks over the bushes, he is in the water up to his ears, and this bridge isn't made of wood.
        animals["giraffe"]["face"].Add(Pic("🌳", -95, -110, 150));
        animals["giraffe"]["face"].Add(Pic("🌳", 80, -115, 140));
        // Measured from the hippo's own middle: the oval reaches from -168 to -68, and a picture
        // of 330 begins at -165, so about the lowest 97 are under water.
        animals["hippo"]["face"].Add(Scenic.Oval(0, -118, 400, 100, "#58BFFF", "#3FA6EE"));
        return scene;
    }

    // Whose name is read comes to the lake, and does something there.
    public Node V5() => ReadTheCard(
        [
            (words[4] with { Sentence = "The parrot sings for everybody." }, Pic("parrot sings", -330, -30, 250)),
            (words[3] with { Sentence = "Snap! The crocodile shuts its mouth." }, Pic("crocodile snaps", 250, -225, 330)),
            (words[2] with { Sentence = "Splash! The hippo jumps in." }, Pic("hippo splashes", -80, -190, 330)),
            (words[1] with { Sentence = "The giraffe eats green leaves." }, Pic("giraffe eats", 760, -90, 420)),
            (words[0] with { Sentence = "The lion wants his lunch." }, Friend("🦁", 530, Pose.Shout, .66f)),
        ],
        Scenic.Oval(90, -290, 980, 190, "#58BFFF", "#3FA6EE"),
        Pic("🌳", -330, -130, 330));

    /// <summary>
    /// The pages in ToldOn follow the order of the five words, giraffe to monkey. A new or moved
    /// word needs its page at the same place, or a sentence is told over somebody else's picture.
    /// </summary>
    public Node V6() => Shadows(
    [
        new("giraffe", "🦒", "The giraffe can look over the trees.", ""),
        new("hippo", "🦛", "The hippo has a bath all day.", ""),
        new("parrot", "🦜", "The parrot says good night.", ""),
        new("lion", lion, "The lion lies in the warm sun.", ""),
        new("monkey", "🐒", "Monkey has one more banana.", ""),
    ]).In(Mood.Evening).WithoutCards(
        // A rock between palms.
        Scenic.Box(0, 95, 1760, 640, 120, "#EBD7B0", "#C9AE80"),
        Pic("🌴", -950, 60, 560),
        Pic("🌴", 950, 60, 560)).ToldOn(
        Told(
            Pic("🦒", 130, 60, 760),
            Pic("🌳", -150, -190, 400),
            Pic("🌳", 150, -210, 370),
            Pic("🌳", 430, -190, 410),
            Friend("bear", -620, Pose.PointUp).Feels(Feeling.Surprised)),
        Told(
            Pic("🦛", 60, 10, 520),
            Scenic.Box(60, -215, 760, 250, 90, "#FFFFFF", "#D5E4F2"),
            Scenic.Box(60, -105, 810, 46, 23, "#FFFFFF", "#E7EFF8"),
            Pic("🫧", -230, -20, 170).Moves(-260, 230, .5f, 3),
            Pic("🫧", 350, 0, 200).Moves(390, 290, 1, 3),
            Friend("mouse", -620, Pose.Wash)),
        Told(
            Pic("🌕", 640, 350, 190),
            Pic("branch", 330, -40, 720),
            Figure("🦜", 250, 160, 330),
            Friend("bear", -420, Pose.Lie).Feels(Feeling.Asleep),
            Big("💤", -560, 20, 170).Comes(2)),
        Told(
            Pic("☀️", 520, 300, 330).Grows(1.15f, .5f, 2),
            Friend("🦁", 0, Pose.Lie, 1.25f).Feels(Feeling.Content),
            Friend("mouse", 620, Pose.Lie).Feels(Feeling.Content)),
        Told(
        [
            Friend("🐵", 60, Pose.Eat, 1.15f, holds: "🍌").Feels(Feeling.Yummy),
            .. new[] { -520, -390, -250, 380, 520, 650 }.Select((x, i) => Pic("banana-skin", x, -300 - i % 2 * 25, 150)),
        ]));

    /// <summary>
    /// A page is as large as the world and has its middle at 0, so its pieces use the same
    /// coordinates as a whole scene.
    /// </summary>
    static Node Told(params IEnumerable<IPiece> pieces) => Group("page", 0, 0, World.Width, World.Height, pieces);

    // Only a bit of everybody is seen, until the name is found.
    public Node V7()
    {
        // "with" makes copies, so the shared words keep their full pictures. The new names must be
        // the ones registered in Paint: a word "lion" asks for "bit of the lion".
        Word[] bits = [.. words.Select(w => w with { Picture = $"bit of the {w.Text}" })];
        // The full pictures are taken from the words themselves and paired with their texts, for
        // when a name has been found.
        return NameThem(bits).Waking(bits, [.. words.Select(w => (w.Text, w.Picture))]);
    }

    // The whole jungle is here, and everybody does what can only be done there.
    public Node V8() => Closing(new CardQuizPart().LooksFor(Place.Jungle,
        [
            Scenic.Oval(330, -265, 1250, 250, "#58BFFF", "#3FA6EE"),
            Host(),
            Scenic.Stroke("M -60 -540 V -330", 16, "#6B8E3D"),
        ],
        [
            Playing("jungle",
                600, 130, 560, 420,
                Palms(),
                Palms(),
                Pic("🦋", 500, 200, 120).Comes(.1f).Moves(420, 420, .2f, 1.2f),
                Pic("🦋", 700, 180, 120).Comes(.3f).Moves(800, 400, .4f, 1.2f)),
            Playing("giraffe", "🦒",
                -230, 20, 500,
                _ => Pic("giraffe eats", -230, 20, 500)),
            Playing("monkey", "🐒",
                -60, 265, 230,
                monkey => monkey.Moves(130, 330, 0, .5f).Moves(-250, 330, .5f, .7f).Moves(-60, 265, 1.2f, .4f)),
            Playing("parrot", "🦜",
                275, 230, 220,
                parrot => parrot.Moves(480, 400, 0, .5f).Moves(130, 420, .5f, .6f).Moves(275, 230, 1.1f, .5f),
                Pic("🎵", 150, 330, 110).Comes(.2f)),
            Playing("elephant", "🐘",
                760, -60, 370,
                _ => Pic("elephant sprays", 760, -52, 378),
                Pic("💦", 560, 130, 200).Comes(.1f).Moves(470, 60, .2f, .5f)),
            Playing("hippo", "🦛",
                170, -150, 300,
                hippo => hippo.Moves(170, 0, 0, .3f).Moves(170, -170, .3f, .3f).Sounds("fx:splash", .5f),
                Pic("💦", 50, 0, 170).Comes(.6f),
                Pic("💦", 290, 0, 170).Comes(.6f)),
            Playing("crocodile", crocodile,
                510, -260, 330,
                _ => Pic("crocodile snaps", 510, -260, 330).Bobs(0, 50, .1f).Bobs(0, 50, .7f)),
            Playing("lion", -300, -240, 260, 260,
                Pic(lion, -300, -240, 260),
                Pic("lion roars", -300, -200, 340)),
        ],
        ("Whose neck is as long as a ladder?", "giraffe"),
        ("Whose hair looks like the sun?", "lion"),
        ("Don't walk on this green bridge! Who is it?", "crocodile"),
        ("Who can say your name, and fly away?", "parrot"),
        ("Can a hippo swim? Yes! Find him.", "hippo"),
        ("Who swings on a rope, and likes bananas?", "monkey"),
        ("So many trees! Where do we all live?", "jungle"),
        ("Whose nose is as long as an arm?", "elephant"),
        ("He is a very big cat. Roar!", "lion"),
        ("She is red, yellow and blue.", "parrot")), Grows.Tree)
        .Ends("rabbit", "The tree is awake. Hello, Monkey!");

    /// <summary>
    /// The group is at 0, 0, so the palms have scene coordinates: they stand around x 600, the
    /// middle of the "jungle" area in V8. V8 calls this twice, because the waiting look and the
    /// playing look each need their own nodes.
    /// </summary>
    static Node Palms() => Group("palms", 0, 0, 0, 0,
        Pic("🌴", 420, 120, 400),
        Pic("🌴", 780, 150, 440),
        Pic("🌴", 600, 90, 420));

    /// <summary>
    /// The runtime calls this before other code of the assembly is used, so the names are known
    /// before a scene asks for them. Reading crocodile.Name here first fills the static fields of
    /// the class.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The field is 500 by 500 around 0, 0, so its edges are at -250 and 250; larger or shifted
        // pieces reach beyond it.
        static void Picture(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, pieces));

        // Registered under the name that the crocodile field holds, which is how the words and
        // scenes find it. "bit of the crocodile" and "crocodile snaps" are built from it further
        // down.
        Picture(crocodile.Name, Pic("🐊", 0, 0, 490));
        Picture(jungle.Name, Pic("place Jungle", 0, 0, 900), Pic("🌴", -150, 20, 400), Pic("🌴", 150, 40, 430), Pic("🌴", 0, -60, 370));
        // A lion of 1300 in a field of 500 shows only about 38 % of its width. Its top edge is at
        // -420 + 650 = 230, just inside the field, so one sees the upper part from close by. The
        // other bits work the same way with their own size and shift.
        Picture("bit of the lion", Pic("🦁", 40, -420, 1300));
        Picture("bit of the giraffe", Pic("🦒", 120, 120, 1500));
        // The water reaches from -340 to -100 and so fills the lowest 150 of the field.
        Picture("bit of the hippo", Pic("🦛", 165, -400, 1100), Scenic.Oval(0, -220, 700, 240, "#58BFFF", "#3FA6EE"));
        Picture("bit of the crocodile", Pic(crocodile, 180, -160, 1100));
        Picture("bit of the parrot", Pic("🦜", -160, 60, 1150));
        Picture("lion roars", Friend("🦁", 0, Pose.Shout, .8f, -245));
        Picture("giraffe eats", Pic("🦒", 30, 0, 480), Pic("🌿", -190, 150, 130));
        Picture("hippo splashes", Pic("🦛", 0, -20, 420), Pic("💦", 130, 150, 200), Pic("💦", -150, 150, 180));
        Picture("crocodile snaps", Pic(crocodile, 0, 0, 440), Pic("💥", 170, 130, 170));
        Picture("parrot sings", Pic("🦜", 20, -20, 430), Pic("🎵", -190, 160, 130));
    }
}
