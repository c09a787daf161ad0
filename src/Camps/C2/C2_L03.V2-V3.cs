/*
 * Builds the throwing game and the five mishaps, each from a table with one row per section. The
 * rows become the data of the parts C2_L03_V2 and C2_L03_V3, which pick data, letter and
 * background by the same section number, so these lists must stay in step. Figures and pictures
 * are made once as patterns, and the parts copy them into an empty parent for each round. Moves
 * and feelings carry their own times, and these have to fit the waits in the parts' steps.
 */
namespace Kestova.Camps;

// What is thrown is caught, and what is held falls down.
public sealed partial class C2_L03
{
    // What flies from the left to the right, slowly enough for a call.
    static Animator Flight(float from, float to) => new()
    {
        Motions = [new()
        {
            // The part shows the thing 1.3 seconds after the catcher is copied: .3 in Init_Objects
            // and twice .5 in Play_Objects. With 2.6 of flight that makes 3.9, the value of
            // Caught, so a change to one needs the other. In the last .06 seconds it fades, just
            // as the catcher gets his own.
            Name = "flies",
            Length = 2.6f,
            Tracks =
            [
                Track.Of("thing", Moves.X, (0, from), (2.6f, to)),
                Track.Of("thing", Moves.Y, (0, 60), (.6f, 260), (1.3f, 300), (2, 230), (2.6f, -60)),
                Track.Of("thing", Moves.Turn, (0, 0), (2.6f, -720)),
                Track.Of("thing", Moves.Opacity, (0, 1), (2.54f, 1), (2.6f, 0)),
            ],
        }],
    };

    // When it is caught.
    const float Caught = 3.9f;

    // Everybody holds out both hands, and then the thing is in them.
    static Node Catcher(string who, Sprite thing) =>
        Friend(who, 610, Pose.Stand, 1.35f, -430).Does(Pose.PointUp, 1.2f).Gets(thing, Caught).Feels(Feeling.Happy, Caught);

    // The cap lands on the ears.
    static Node Capped() => AsOne(
        Friend("🐱", 610, Pose.Stand, 1.15f, -430).Does(Pose.PointUp, 1.2f).Does(Pose.Cheer, Caught).Feels(Feeling.Laughs, Caught),
        Pic("🧢", 610, 275, 310).Comes(Caught).Wobbles(8, 4.1f));

    /// <summary>
    /// It starts without a picture, because Init_Objects puts in the one of the section. The inner
    /// name must be "thing", which the tracks of Flight look for.
    /// </summary>
    static Node Flying(string name, float x, float y, float size) => Named(name, AsOne(Named("thing", Pic(null, x, y, size))));

    /// <summary>
    /// Gives back the node and also its animator, which the part needs for PlayFirst. The tracks go
    /// by the name of the picture, so they fit whatever is passed in.
    /// </summary>
    static Node Opening(Sprite thing, out Animator animator) => Group("opening", 0, 0, 0, 0, Pic(thing, -1150, 0, 230), animator = new()
    {
        First = "-",
        Motions = [new()
        {
            // PlayFirst hands this length to the part, which waits so long before its first round.
            // The way leads from beyond the left edge to beyond the right one and touches the
            // ground at .3 and at 1.
            Name = "opens",
            Length = 1.3f,
            Tracks =
            [
                Track.Of(thing.Name, Moves.X, (0, -1150), (1.3f, 1150)),
                Track.Of(thing.Name, Moves.Y, (0, 100), (.3f, -230), (.65f, 150), (1, -230), (1.3f, 60)),
                Track.Of(thing.Name, Moves.Turn, (0, 0), (1.3f, -720)),
            ],
        }],
    });

    /// <summary>
    /// Each throw needs a perch with the same number. The perch gives both what stands in the
    /// picture and where the feet of the thrower go.
    /// </summary>
    public Node V2()
    {
        (string Thing, Sprite Picture, Backdrop Where, string Call, Node Catcher)[] throws =
        [
            ("apple", "🍎", new(Place.Garden), "Catch the apple, ant!", AsOne(Figure("🐜", 680, -210, 460), Pic("🍎", 598, 60, 260).Comes(Caught)).Wobbles(2, 4).Wobbles(2, 4.6f)),
            ("ball", "⚽", new(Place.Playground), "Catch the ball, bear!",
                // That was a hard one.
                Catcher("bear", "⚽").Does(Pose.SitOnTheGround, 4.3f).Feels(Feeling.Surprised, 4.3f)),
            ("cap", "🧢", new(Place.Street, Mood.Evening), "Here it comes! Catch it, cat!", Capped()),
            ("doll", "🪆", new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, "Catch the doll, dog!", AsOne(Catcher("🐶", "🪆").Feels(Feeling.Content, 4.3f), Pic("💗", 850, 250, 190).Comes(4.3f))),
            ("egg", "🥚", new(Place.Circus), "Careful, elephant!",
                AsOne(Figure("🐘", 700, Ground + 294, 640), Pic("🥚", 430, -170, 270).Comes(Caught).Leaves(4.5f), Pic("🐣", 430, -150, 340).Comes(4.5f).Sounds("fx:pop", 4.5f))),
            ("fish", "🐟", new(Place.River), "Here comes the fish! Hop, frog!", Catcher("🐸", "🐟").Bobs(0, 130, 3.5f, .35f)),
            ("grapes", "🍇", new(Place.Mountains, Mood.Evening), "Open your mouth, goat!",
                AsOne(Friend("🐐", 610, Pose.Stand, 1.35f, -430).Does(Pose.PointUp, 1.2f).Feels(Feeling.Shouts, 1.4f), Pic("🍇", 545, -185, 250).Comes(Caught).Wobbles(9, 4.2f).Wobbles(9, 4.8f))),
        ];
        // Fox throws from ever higher places.
        (Node What, Vector2 Feet)[] perches =
        [
            (Pic("📦", -640, -310, 400), new(-640, -190)),
            (Near("slide", -560, -190, 700), new(-680, -140)),
            (Pic("📮", -640, -300, 380), new(-640, -130)),
            (Near("wooden bed", -600, -290, 680), new(-600, -270)),
            (Near("plinth", -640, -330, 460), new(-640, -250)),
            (Near("bridge", -640, -300, 800), new(-640, -190)),
            (Pic("🪨", -640, -300, 440), new(-660, -165)),
        ];
        // Kept in a variable because it is needed twice: throw_man changes its picture, and the
        // thrower's group holds it, so that it moves along with the fox.
        var hand = Pic(null, 205, 360, 230);
        // Init_Objects writes the thing into sprites[2], so there must be three places; the first
        // one stays empty, and so does the hand at the start. The intervals add up to 1 second,
        // the same as the two waits before the flying thing is shown.
        var part = new C2_L03_V2
        {
            throw_man = new C_Char_Anim_Limit
            {
                img = hand.Get<Picture>(),
                sprites = [null, null, null],
                intervals = [.3f, .25f, .45f],
                isInit = true,
            },
            catch_parent = Group("catcher", 0, 0, 0, 0),
        };
        // One recording holds both sentences, while the texts are apart: Play_Objects changes from
        // the first to the second after half of its length. For "ball" the first one is "b, b,
        // ball."
        part.data = [.. throws.Select(t => new C2_L03_V2_Data
        {
            throw_man = t.Picture,
            throw_obj = t.Picture,
            catch_man = Group("catches", 0, 0, 0, 0, t.Catcher),
            guidetxt_1 = $"{t.Thing[0]}, {t.Thing[0]}, {t.Thing}.",
            guietxt_2 = t.Call,
            sound = Spoken($"{t.Thing[0]}, {t.Thing[0]}, {t.Thing}. {t.Call}", "fox"),
        })];
        // Background, perch and letter are one node, so that ShowOnly changes them together.
        part.sel_objs = [.. throws.Select((t, i) => Later(AsOne(Landscape(t.Where, 1.25f, i % 2 * 300 - 150, 70), perches[i].What, Giant($"{t.Thing[0]}", -20, -120, 760))))];
        part.throw_obj = Later(Flying("flying", -430, -60, 260));
        // Play_Objects enlarges the node to 1.3, which makes -330 to 330 a way from -429 to 429.
        part.throw_obj.Add(Flight(-330, 330));
        // It has no flight. It lies there for half a second at the beginning of a throw and is
        // gone before the other one flies.
        part.bottom_obj = Later(Flying("on the ground", -430, -270, 230));
        // The catchers stand in a group of their own and not in catch_parent, because Init_Objects
        // destroys what is in there before it copies the next one. Going back or repeating needs
        // the patterns again.
        return Scene(part, [new Backdrop(Place.Playground), .. part.sel_objs,
            Group("thrower", -660, -430, 0, 0,
                new ThrowsFrom { places = [.. perches.Select(p => p.Feet)] },
                part.throw_man,
                Friend("fox", 0, Pose.Stand, 1.3f, 0).Does(Pose.Toes, .15f).Does(Pose.Hold, .5f).Does(Pose.Point, 1).Does(Pose.Cheer, 2.2f),
                hand),
            part.catch_parent, part.bottom_obj, part.throw_obj, Opening("⚽", out part.initAnim),
            Later(Group("catchers", 0, 0, 0, 0, part.data.Select(d => d.catch_man)))]);
    }

    public Node V3()
    {
        (string Who, string Name, string Thing, Sprite Picture, Place Where, Mood Hour, string Noise, string Sound)[] mishaps =
        [
            ("🐶", "Dog", "drum", "🥁", Place.Street, Mood.Day, "Oh! Boom!", "fx:drumroll"),
            ("🐱", "Cat", "cake", "🎂", Place.Kitchen, Mood.Day, "Oh! Splat!", "fx:splash"),
            ("bear", "Bear", "ball", "⚽", Place.LivingRoom, Mood.Evening, "Oh! Bounce, bounce!", "fx:bounce"),
            ("fox", "Fox", "fish", "🐟", Place.River, Mood.Day, "Oh! Splash!", "fx:splash"),
            ("🐸", "Frog", "flower", "🌻", Place.Garden, Mood.Evening, "Oh! Plop!", "fx:pop"),
        ];
        // Empty at first. Init clears it for each section and puts in three hidden copies, of
        // which Show lets one be seen.
        var part = new C2_L03_V3 { parent = new Node("pictures").Fill() };
        // The three pictures of a mishap and the figure that waits get the same place, hour and
        // shift from their number, -250 or 250. So the background stays where it is when one
        // replaces the other.
        Node Seen(int i, params IEnumerable<IPiece?> there) => View(new(mishaps[i].Where, mishaps[i].Hour) { Without = Furnishing.Sofa }, 1.5f, i % 2 * 500 - 250, 80, there);
        // The second line is spoken by the figure itself if its name is longer than 2. An animal
        // given as a single emoji here counts as 2 chars, so dog, cat and frog leave it to the
        // mouse, while bear and fox speak for themselves.
        part.data = [.. mishaps.Select((m, i) => new C2_L03_V3_Data
        {
            smile_obj = Seen(i, Friend(m.Who, 160, Pose.Hold, 1.6f, -580).Feels(Feeling.Happy), Pic(m.Picture, 160, -170, 460)),
            drop_obj = Seen(i, Friend(m.Who, 160, Pose.Eyes, 1.6f, -580).Feels(Feeling.Scared), Drops(m.Thing, m.Picture).Sounds(m.Sound, .5f)),
            calm_obj = Seen(i, EndOf(m.Thing, m.Who)),
            guieTxt_1 = $"{m.Name} has a {m.Thing}.",
            guieTxt_2 = m.Noise,
            sound_1 = Spoken($"{m.Name} has a {m.Thing}.", "mouse"),
            sound_2 = Spoken(m.Noise, m.Who.Length > 2 ? m.Who : "mouse"),
        })];
        // The first letter of the thing, so "drum" gives d; fish and flower both show f.
        part.sels = [.. mishaps.Select(m => Giant(m.Thing[..1], -650, -90, 860))];
        // The waiting figures lie before the pictures. Init shows the right one before it clears
        // the old pictures, which fills the .2 seconds until the new ones are there. The patterns
        // are kept apart from the parent, as it is emptied.
        return Scene(part,
        [
            .. part.waits = [.. mishaps.Select((m, i) => Seen(i, Friend(m.Who, 160, Pose.Beckon, 1.6f, -580)))],
            part.parent,
            .. part.sels,
            Opening("🥁", out part.initAnim),
            Later(new Node("looks") { With = { part.data.SelectMany(d => new[] { d.smile_obj, d.drop_obj, d.calm_obj }) } }.Fill()),
        ]);
    }

    // Cake and flower fly up and land on a head.
    static Node Drops(string thing, Sprite picture)
    {
        // Same place and size as in the smiling picture, so that nothing jumps when the pictures
        // change.
        var falls = Pic(picture, 160, -170, 460);
        // Each bounce of the ball begins when the one before ends: .05 + .4 is .45, and so on up
        // to 1.45. It must be over within the 2 seconds this picture is shown. The drum takes the
        // last case, as would a new thing without one.
        return thing switch
        {
            "cake" or "flower" => falls.Moves(160, 620, .05f, .4f).Moves(160, 400, .9f, .3f).Turns(180, .05f, .6f),
            "fish" => falls.Moves(460, 260, .05f, .4f).Moves(760, -120, .45f, .4f).Turns(200, .05f, .8f),
            "ball" => falls.Moves(440, -270, .05f, .4f).Moves(560, 160, .45f, .3f).Moves(660, -270, .75f, .3f).Moves(740, 0, 1.05f, .2f).Moves(800, -270, 1.25f, .2f),
            _ => falls.Moves(520, -240, .05f, .5f).Turns(-150, .05f, .5f),
        };
    }

    // As flat as a hat, with cream down to the ears.
    static Node Splat()
    {
        // Upside down, as it is at the end of its fall in Drops.
        var cake = Pic("🎂", 160, 190, 480).Turned(180);
        cake.Scale = new(1, .5f);
        return AsOne(Oval(0, 110, 110, 210, "#FFFBF0", "#F3E3C8"), Oval(80, 140, 100, 140, "#FFFBF0", "#F3E3C8"), Oval(240, 140, 110, 160, "#FFFBF0", "#F3E3C8"), Oval(325, 100, 110, 230, "#FFFBF0", "#F3E3C8"), cake);
    }

    // In the end it is even better than before.
    static IEnumerable<Node> EndOf(string thing, string who) => thing switch
    {
        "drum" => [Friend(who, 160, Pose.Cheer, 1.3f, -260).Feels(Feeling.Laughs), Near("drum", 160, -230, 820)],
        "cake" => [Friend(who, 160, Pose.Laugh, 1.6f, -720), Splat(), Friend("🐁", 600, Pose.Eat, 1.3f, -330)],
        "ball" => [Pic("⚽", 160, -260, 520).Floating(), Friend(who, 160, Pose.Sit, 1, -170).Feels(Feeling.Laughs).Bobs(0, 70, .2f).Bobs(0, 70, 1)],
        "fish" => [Friend(who, 60, Pose.Laugh, 1.6f, -580), Pic("💦", 330, 60, 330), Pic("🐟", 660, -80, 480).Wobbles(20, .2f).Wobbles(20, .9f)],
        _ => [Pic("🌻", 160, 280, 400).Wobbles(9, .3f), Friend(who, 160, Pose.Laugh, 1.5f, -620), Pic("🐝", 520, 330, 170).Moves(330, 400, .3f, 1)],
    };
}

/// <summary>Each thing is thrown from another place.</summary>
public sealed class ThrowsFrom : Component
{
    /// <summary>
    /// One for each section, in the order of the throws.
    /// </summary>
    public Vector2[] places = [];

    protected override void OnFrame()
    {
        var throws = Node.Above<C2_L03_V2>()!.L_idx;
        // After the last throw Next has already raised L_idx to the number of throws, 7, when it
        // finishes the part. Without the check places[7] would fail; with it the thrower stays on
        // the last perch. The place given to the group in V2 is replaced here.
        if (throws < places.Length) (Node.Position, Node.Zoom) = (places[throws], .72f);
    }
}
