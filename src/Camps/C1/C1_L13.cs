/*
 * Describes a lesson about animal sounds and gestures, with its cover, words and phrases, and
 * holds what its stories share. The Cow helper makes sure that she sounds the same wherever she
 * appears, and two sprites for nodding and shaking the head are painted when the module loads. Two
 * of the games are here as well: one paints six sea animals, the other is a parade in which
 * animals are to be touched as they roll by. Both make their part first and then build the scene
 * around lists that the part holds too.
 */
namespace Kestova.Camps;

/// <summary>Moo, meow, hello: what animals say, and what we say without words.</summary>
public sealed partial class C1_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Moo, meow, hello!", "🐮");

    public override Place[] Places => [Place.Farm, Place.Farm, Place.Meadow, Place.Farm, Place.Garden, Place.River, Place.Street, Place.Beach];

    /// <summary>
    /// Eight hosts and eight places, as many as there are V methods.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "fox", "pip", "fox", "pip", "fox", "fox"];

    /// <summary>
    /// Nod and Shake are names of sprites that are painted below, while the last word takes its
    /// picture straight from a pose of Pip's.
    /// </summary>
    public override Word[] Words =>
    [
        new("sheep", "🐑"),
        new("hen", "🐔"),
        new("say", "💬"),
        new("nod", Nod),
        new("shake", Shake),
        new("wave", Doing("pip", Pose.Wave)),
    ];

    public override Phrase[] Phrases => [("What does the cow say?", "🐄"), "Moo!", "Nod your head. Yes! Yes!", "Wave your hand."];

    /// <summary>
    /// The names serve both the painter and the list of words, so the two can't drift apart.
    /// </summary>
    const string Nod = "dog says yes", Shake = "dog says no";

    /// <summary>
    /// The pictures are handed over as functions, so no node is built while the module loads, only
    /// when a painter is called.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintYesAndNo()
    {
        // The dog moves aside to make room for the upright arrow; for the shake it moves up, as
        // that arrow lies below.
        Sprite.Paint(Nod, () => [Pic("🐶", -80, 0, 430), Pic("↕️", 215, 0, 160)]);
        Sprite.Paint(Shake, () => [Pic("🐶", 0, 80, 430), Pic("↔️", 0, -215, 160)]);
    }

    /// <summary>Cow has a deep voice.</summary>
    static Node Cow(float x, Pose pose = Pose.Stand, float size = 1.05f, float y = Ground, Sprite? holds = null)
    {
        var cow = Friend("🐮", x, pose, size, y, holds);
        // The same voice is used for the spoken "Moo!" clips. Friend has to give a node with an
        // Actor, or this line throws.
        cow.Get<Actor>()!.Voice = "bear";
        return cow;
    }

    // Cow paints below the waves as she likes, and gets some of each colour.
    public Node V5()
    {
        (float X, float Y, Color Colour)[] spots = [(-820, -130, Color.Yellow), (-680, -90, Color.Green), (-600, 190, Color.Orange), (-745, 250, Color.Blue), (-820, -290, Color.Red), (-690, -240, Color.Purple)];
        // The answers follow the pictures below: yellow is 3, green 4, orange 2, blue 1, red 0 and
        // purple 5. The spots are in the order of the pictures too, yellow first, so splash i has
        // the colour of picture i. A new order must be made in all three lists.
        var part = new C1_L13_V5 { colorAnswers = [3, 4, 2, 1, 0, 5], splashes = [.. spots.Select(s => Later(C1_L04.Splash(s.X, s.Y, 190, s.Colour)))] };
        // The splashes put beside Cow are the very nodes that the part holds, hidden until they
        // are shown.
        return On(Place.UnderSea, part.Picture(AsOne([Cow(-745, Pose.Point, 1.1f, -430).FacingRight().Behind(Pic("🤿", 0, 0, 0), 0, .8f), .. part.splashes]),
            (Dyed("🦀", "#FFCB2E"), "Paint the crab yellow.", Place.UnderSea),
            (Dyed("🐳", "#4CC96A"), "Paint the whale green.", Place.Kelp),
            (Dyed("🐧", "#FF9A3C"), "Paint the penguin orange.", Place.Wreck),
            (Dyed("⭐", "#3F8CF0"), "Paint the star blue.", Place.OpenSea),
            (Dyed("🐠", "#F0405A"), "Paint the fish red.", Place.UnderSea),
            ("purple octopus", "Paint the octopus purple.", Place.DeepSea)));
    }

    /// <summary>
    /// Two parades of five questions each. Question, wagon, guest and backdrop belong together by
    /// their index from 0 to 9, so the lists must keep the same order and length.
    /// </summary>
    public Node V7()
    {
        (string Name, Sprite Picture)[] animals =
        [
            ("cow", "🐄"),
            ("cat", "🐈"),
            ("duck", "🦆"),
            ("horse", "🐎"),
            ("sheep", PictureOf("sheep")),
            ("cat", "black cat"),
            ("duck", "🦆"),
            ("sheep", PictureOf("sheep")),
            ("horse", "gray horse"),
            ("cow", "brown cow"),
        ];
        // Two of them ride along in each parade, so whoever is asked for last isn't alone.
        (string Name, Sprite Picture)[] others = [("pig", "pig stands"), ("dog", "dog stands"), ("hen", "hen stands"), ("frog", "frog sits")];
        // Slots in the row, 540 apart. The first five places are -1, 3, 0, 4 and 2, and with -2
        // and 1 from between they fill -2 to 4 once each; the second five do the same. A changed
        // number must leave no slot taken twice.
        int[] places = [-1, 3, 0, 4, 2, 2, -1, 4, 0, 3], between = [-2, 1];
        // These clips are in the order cow, horse, cat, sheep, duck, which isn't the order of the
        // questions.
        var part = new C1_L13_V7
        {
            clipAnimals =
        [
            Spoken("Moo!", "bear"),
            Spoken("Neigh!", "dad"),
            Spoken("Meow!", "mouse"),
            Spoken("Baa!", "grandma"),
            Spoken("Quack!", "snail"),
        ]
        };
        // The first parade asks plainly and the second in a hurry: index 0 gives "Touch the cow!"
        // and index 5 "Where is the cat? Quick!".
        Tell(part, [.. animals.Select((animal, i) => i < 5 ? $"Touch the {animal.Name}!" : $"Where is the {animal.Name}? Quick!")]);
        // Fourteen wagons: 0 to 9 are asked for, 10 to 13 only ride along. The index in the name
        // tells "sheep 4" from "sheep 7", and ClickItem gets the same index. Horse 3 has place 4
        // and so x = 2160; the pig, 10, takes between[0] and so x = -1080.
        part.itemsList = [.. animals.Concat(others).Select((animal, i) => Group($"{animal.Name} {i}",
            (i < 10 ? places[i] : between[i % 2]) * 540, 0, 340, 340, new Shape { Color = Color.Clear },
            WrongSign(170),
            i < 10 ? Pic(animal.Picture, 0, 30, 320) : Pic(animal.Picture, 0, 70, 400),
            Wagon(Strong[i % 5])).Sized(1.4f).Calls(part.ClickItem, i))];
        // Whoever is found jumps out and does a trick, and Fox tries it, too.
        part.guests = [.. animals.Select((animal, i) =>
        {
            // The guest drops from y = 600 to (250, -90) within .3, and the tricks begin at .4, so
            // it has landed by then.
            var show = AsOne(
                Trick(animal.Name, Pic(animal.Picture, 250, 600, 700).Moves(250, -90, 0, .3f)),
                Friend("fox", -480, animal.Name switch { "cow" => Pose.Dance, "cat" => Pose.Fall, "duck" => Pose.Fly, "horse" => Pose.Run, _ => Pose.Jump }, 1.1f, -440).Feels(i < 5 ? Feeling.Laughs : Feeling.Effort));
            // Every second show is mirrored, so guest and Fox change sides from one question to
            // the next.
            return Later(i % 2 == 0 ? show : show.Mirrored());
        })];
        // The name becomes part of the path that March uses to move the row.
        static Node Panel(string name, params Node[] wagons) => Group(name, 1400, -10, 0, 0, wagons);
        // Each wheel is two ovals, and the small hub comes second so that it lies on the pale rim.
        static Node Wagon(Color colour) => AsOne(
        [
            Box(0, -135, 350, 90, 26, colour.Lighter(.2f), colour),
            Box(0, -100, 370, 22, 11, "#FFF6E0"),
            .. SideBySide(2, 210).SelectMany(x => new[] { Oval(x, -185, 96, 96, "#FFF6E0", "#E0B98A"), Oval(x, -185, 40, 40, colour) }),
        ]);
        // Hidden as a whole. Inside it "late" has no Later of its own, so it is there as soon as
        // the cover is, while the cup and the button have to be shown separately.
        part.resultObj = Later(Cover("result", Color.Ink.Fade(.4f),
            Group("late", 0, 90, 900, 600, new PopUp(), Friend("fox", -230, Pose.Think, .9f, -300), Pic("💨", 230, 0, 300)),
            Later(Group("won", 0, 90, 900, 600,
                new PopUp(),
                Friend("fox", -300, Pose.Cheer, .9f, -300),
                Pic("🏆", 0, 30, 330),
                Friend("pip", 300, Pose.Cheer, .9f, -300))),
            Later(RoundButton("again", "refresh", 0, -330, 170, Color.Orange, part.ReplayGame))));
        // Through the town, over the hills, and home at night.
        Backdrop[] way =
        [
            new(Place.Street, Mood.Evening), new(Place.Park), new(Place.Market), new(Place.Hills), new(Place.Beach, Mood.Evening),
            new(Place.Snow, Mood.Snow), new(Place.Desert), new(Place.Castle, Mood.Evening), new(Place.Forest, Mood.Night), new(Place.Street, Mood.Night),
        ];
        // Ten backdrops for ten questions.
        var behind = WithEachQuestion(way.Select(place => Page(place))).Fill();
        behind.Lowered = true;
        // Each row takes its own five wagons and two riders, seven in all: 0 to 4 with 10 and 11,
        // then 5 to 9 with 12 and 13. The second row is hidden at first.
        var scene = Scene(part,
            Group("parade", 0, 0, 0, 0, Panel("first", [.. part.itemsList[..5], .. part.itemsList[10..12]]), Later(Panel("second", [.. part.itemsList[5..10], .. part.itemsList[12..]]))),
            behind,
            AsOne(SideBySide(3, 640).SelectMany(x => new[] { "", " lights" }.Select(lit => Pic($"scenery/fairy lights{lit}", x, 400, 650)))),
            AsOne(part.guests),
            part.resultObj);
        // Builds the motion that takes one row from right to left. The last slot is at 2160, so at
        // the end it is at 2160 - 3450 = -1290, past the left edge. More slots or a wider gap
        // would need a longer way.
        Motion March(string name, string panel, Action end)
        {
            var motion = new Motion
            {
                Name = name,
                Length = 12,
                Tracks = [Track.Of($"parade/{panel}", Moves.X, (0, 1200), (12, -3450))],
                Cues = [new() { Time = 11.9f }],
            };
            // Without smoothing the row keeps one pace, 4650 in 12, and doesn't slow down at
            // either end.
            motion.Tracks[0].Smooth = false;
            // The cue is at 11.9, just inside the length of 12, and tells the part that the row
            // has gone by.
            motion.Cues[0].Call.Add(end);
            return motion;
        }
        // No motion is called "-", so neither row sets off by itself.
        scene.Add(new Animator
        {
            First = "-",
            Motions = [March("First Panel", "first", part.EndFirstAnimation), March("Second Panel", "second", part.EndSecondAnimation)],
        });
        return scene;
    }

    /// <summary>
    /// Bobs is given the spot where the guest lands, (250, -90), so that point must change together
    /// with the Moves in V7. Sheep have no case of their own and take the last one, as would a new
    /// animal.
    /// </summary>
    static Node Trick(string animal, Node guest) => animal switch
    {
        "cow" => guest.Wobbles(14, .4f).Wobbles(14, 1.1f),
        "cat" => guest.Turns(-360, .4f, .8f),
        "duck" => guest.Moves(250, 60, .4f, .5f).Wobbles(10, 1),
        "horse" => guest.Turns(16, .4f, .3f).Bobs(new Vector2(250, -90), 0, 120, .7f),
        _ => guest.Bobs(new Vector2(250, -90), 0, 150, .4f).Bobs(new Vector2(250, -90), 0, 150, 1.1f),
    };
}
