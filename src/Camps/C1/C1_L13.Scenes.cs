/*
 * Holds a lesson about animal sounds and gestures: its cover, places and hosts, and the methods V1
 * to V8, each of which returns the node tree of one activity. Where an activity needs its own
 * behaviour, the method creates a part, fills in its clips, lists and answers, and builds a scene
 * around it. The part later finds things by section number, child index, node name or motion name,
 * so the order and the names used here are a contract with it. Cow and the sprite painted at
 * start-up are shared helpers.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Moo, meow, hello: what animals say, and what we say without words.</summary>
public sealed class C1_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Moo, meow, hello!", "🐮");

    /// <summary>
    /// One entry per activity in the order V1 to V8. The fifth is Garden and the eighth Beach, just
    /// as V5 and V8 pass them to On, so change both together.
    /// </summary>
    public override Place[] Places => [Place.Farm, Place.Farm, Place.Meadow, Place.Farm, Place.Garden, Place.River, Place.Street, Place.Beach];

    public override string[] Hosts => ["fox", "pip", "fox", "pip", "fox", "pip", "fox", "fox"];

    /// <summary>
    /// A module initializer runs before other code of the module is used, so the sprite name is
    /// known by the time V6 asks for "pond-frog". It has to stay static, without parameters and
    /// without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("pond-frog", 512, () => Group("", 0, 0, 500, 500,
        Group("leaf", 0, -195, 480, 100, new Shape { Oval = true, Color = "#57C568", Bottom = "#2F9E4F" }),
        Friend("🐸", 0, Pose.Kneel, .8f, -205)));

    /// <summary>Cow has a deep voice.</summary>
    static Node Cow(float x, Pose pose = Pose.Stand, float size = 1.05f)
    {
        var cow = Friend("🐮", x, pose, size);
        // Relies on Friend having given the node an Actor.
        cow.Get<Actor>()!.Voice = "bear";
        return cow;
    }

    public Node V1()
    {
        static Node Duck(float x) => Big("🦆", x, -220, 300);
        var scene = Story(
            ("Good morning! What do I say?", Page(Place.Farm,
                Cow(0, Pose.WakeUp, 1.25f).Feels(Feeling.Worried).Does(Pose.Think, 1.6f),
                Big("🌞", -560, 330, 220))),
            ("I say meow. Say meow, Cow!", Page(Place.Farm,
                Cow(390, Pose.Think),
                Friend("🐱", -1150).Walks(-300).Does(Pose.Wave, 2.2f))),
            ("Meow! No, I'm not a cat.", Page(Place.Farm,
                Cow(300, Pose.Cheer, 1.2f).Feels(Feeling.Worried),
                Friend("🐱", -300, Pose.Ears).Feels(Feeling.Surprised))),
            ("I say quack. Say quack, Cow!", Page(Place.Farm,
                Cow(390, Pose.Think),
                Duck(-1200).Moves(-330, -220, 0, 1.5f))),
            ("Quack! No, I'm not a duck.", Page(Place.Farm,
                Cow(300, Pose.Jump, 1.2f).Feels(Feeling.Worried),
                Friend("🐱", -640, Pose.Clap).Feels(Feeling.Laughs),
                Duck(-220).Turns(-65, 1.2f, .4f))),
            ("Listen! What does the baby cow say?", Page(Place.Farm,
                Cow(480, Pose.Think).Feels(Feeling.Surprised),
                Friend("fox", -480, Pose.Kneel),
                Cow(-80, size: .55f))),
            ("Moo! Moo! That's my word!", Page(Place.Farm,
                Cow(120, Pose.Cheer, 1.3f).Feels(Feeling.Happy),
                Cow(480, Pose.Cheer, .6f).Feels(Feeling.Happy),
                Friend("fox", -420, Pose.Ears).Feels(Feeling.Surprised),
                Friend("🐱", 800, Pose.Clap, .9f))));
        // One voice per page, in page order: the cat's line is spoken by "mouse", the duck's by
        // "snail", Cow's by "bear". Zip stops at the shorter list, so a page added without a voice
        // here would get no clip.
        string[] voices = ["bear", "mouse", "bear", "snail", "bear", "fox", "bear"];
        var part = scene.Get<IntroPart>()!;
        part.clipList = [.. part.contentList.Zip(voices, (line, who) => Spoken(line, who))];
        // The cat on the stage gets the same voice as its spoken line. The search goes through the
        // whole tree, so the cats on later pages are changed too.
        foreach (var cat in scene.AllBelow<Actor>().Where(a => a.Who == "🐱")) cat.Voice = "mouse";
        return scene;
    }

    /// <summary>
    /// The part picks the sound by section: 1 and 6 are the cow, 2 and 4 the horse, 3 and 5 the
    /// cat. The Guess pages below must keep that order.
    /// </summary>
    public Node V2()
    {
        var part = new C1_L13_V2
        {
            clipCow = Spoken("Moo! Moo!", "bear"),
            clipHorse = Spoken("Neigh! Neigh!", "dad"),
            clipCat = Spoken("Meow! Meow!", "mouse"),
        };
        // Eight lines for eight pages: the first and the last have no animal sound, and the six
        // between belong to the barn.
        Tell(part,
            "Listen! Who is in the barn?", "Who says that?", "And who says that?", "Who is soft and small?", "Who runs so fast?",
            "Who wants some milk?", "And who has the milk?", "Thank you, Cow!");
        // Laid at 44 and -44 degrees, two beams cross along the diagonals of the door, since 580 /
        // 600 is the tangent of about 44 degrees.
        static Node Beam(float angle)
        {
            var beam = Panel("beam", 0, 0, 730, 24, Color.White);
            beam.Angle = angle;
            return beam;
        }
        // The barn's door hides who is asked for.
        static Node Guess(Sprite animal, Sprite with, float at = 2.5f) => Page(Place.Farm,
            Friend("fox", -640, Pose.Think),
            Panel("barn", 180, -40, 640, 620, "#5B3A2E"),
            Big(animal, 180, -60, 520).Comes(at),
            Group("door", 180, -40, 600, 580,
                new Shape { Color = "#E2574C", Radius = 20, Border = 22, BorderColor = Color.White },
                Beam(44),
                Beam(-44)).Leaves(at),
            Big(with, 690, 170, 240).Comes(at + .5f));
        // In a Guess the door leaves and the animal comes at 2.5, the delay after which the part
        // plays the sound, and the hint follows at 3. Changing one time means changing the other.
        return Scene(part,
            Page(Place.Farm, Friend("fox", -1150).Walks(-300).Does(Pose.Point, 2.2f), Friend("pip", -1350).Walks(-620)),
            Guess("🐄", "🌼"), Guess("🐎", "🥕"), Guess("🐈", "🌞"), Guess("🐎", "💨"), Guess("🐈", "🥛"), Guess("🐄", "🥛"),
            Page(Place.Farm,
                Friend("fox", -560, holds: "🥛").WithMoustache(),
                Friend("pip", -200, holds: "🥛").WithMoustache(),
                Cow(280, Pose.Cheer),
                Friend("🐱", 650, holds: "🥛").WithMoustache()));
    }

    public Node V3()
    {
        var part = new C1_L13_V3
        {
            clipAnswers = [Spoken("Yes! Yes!", "bear"), Spoken("No! No!", "panda"), Spoken("Hello! Hello!", "pip")],
            voice = "fox",
        };
        // The fourth line belongs to the dance; its clip is replaced by the tune further down.
        Tell(part, "Do you like cake? Nod your head!", "Are you a cat? Shake your head!", "Hello, Pip! Wave your hand!", "Nod your head");
        // Three pictures each: at rest, and two in which the friend answers.
        static Node Asked(string who, Pose answer, Sprite? about, float lean)
        {
            // Builds one still of the film. The thing beside the friend lies at -230 at rest and
            // at -170 in an answer, so it hops by 60; with null nothing is added.
            Node Picture(Pose pose, float angle, bool answers)
            {
                var friend = Friend(who, 240, pose, 1.25f);
                friend.Angle = angle;
                var picture = new Node("picture") { With = { Friend("fox", -640, Pose.Point), friend } }.Fill();
                // Whatever lies there hops when the friend answers.
                if (about is { } thing) picture.Add(Big(thing, 640, answers ? -170 : -230, 260));
                return picture;
            }
            // The part shows child 0 at rest and flips between 1 and 2, so the rest picture comes
            // first. Opposite leans make the friend rock: with 4 it goes from 4 to -4.
            return new Node("page") { With =
            {
                new Backdrop(Place.Meadow),
                Picture(Pose.Stand, 0, false),
                Later(Picture(answer, lean, true)),
                Later(Picture(answer, -lean, true)),
            } }.Fill();
        }
        var dancers = new Node("page") { With =
        {
            new Backdrop(Place.Party),
            Friend("bear", -480, Pose.Stand, 1.1f),
            Friend("panda", 30, Pose.Stand, 1.1f),
            Friend("pip", 560, Pose.Wave, 1.2f),
            Friend("fox", -830, Pose.Cheer, .7f),
            Friend("rabbit", 860, Pose.Cheer, .7f),
        } }.Fill();
        var scene = Scene(part, Asked("bear", Pose.Cheer, "🍰", 4), Asked("panda", Pose.Stand, "🐈", 7), Asked("pip", Pose.Wave, null, 5), dancers);
        // Who nods, who shakes and who waves: each has its own verse, and the others sway.
        static Track Sway(string who, float degrees) => Track.Of($"page/{who}", Moves.Turn, (0, -degrees), (.4f, degrees), (.8f, -degrees));
        // Squeezes the height and lets it go again: a depth of .12 goes 1, .88, 1. With 0 all keys
        // are 1, so the track holds the dancer at full height; Sway with 0 likewise holds it
        // upright.
        static Track Nod(string who, float depth) => Track.Of($"page/{who}", Moves.ScaleY, (0, 1), (.4f, 1 - depth), (.8f, 1));
        Motion Dance(string name, params Track[] tracks) => new() { Name = name, Length = .8f, Loop = true, Tracks = [.. tracks] };
        // The question pages are called "page" as well, so the dance gets a name of its own by
        // which the tracks can find it. Index 3 is the fourth page passed to Scene.
        scene[3].Name = "dance";
        Motion[] motions =
        [
            Dance("Yes", Nod("bear", .12f), Nod("panda", .05f), Nod("pip", .05f), Sway("panda", 0), Sway("pip", 0)),
            Dance("No", Sway("panda", 9), Sway("bear", 3), Sway("pip", 3), Nod("bear", 0)),
            Dance("Hello", Sway("pip", 8), Sway("bear", 3), Sway("panda", 3), Nod("bear", 0)),
        ];
        // Sway and Nod write paths that begin with "page/", so these follow the new name;
        // "page/bear" becomes "dance/bear".
        foreach (var track in motions.SelectMany(m => m.Tracks)) track.Child = track.Child.Replace("page/", "dance/");
        // No motion is called "-", so none is chosen at the start. The part enables the animator
        // at the song and plays "Yes", "No" and "Hello" by name.
        scene.Add(new Animator { Enabled = false, First = "-", Motions = [.. motions] });
        const string verse = "C3+E4 E4 G4:2 C3+G4 E4 C4:2 G2+D4 D4 F4:2 G2+F4 D4 B3:2 ", end = "C3+E4 E4 G4:2 C3+C5 G4 E4:2 F2+F4 A4 G4 F4 C3+E4 D4 C3+C4:2";
        // The verse ends in a space, which keeps its last note apart from the next one when the
        // strings are joined. Counting a plain note as 1 and ":2" as 2, each verse and the end
        // have 16 beats, 64 together.
        part.clipList[3] = $"tune@marimba:{SpokenSong.Fit(28.5f, verse + verse + verse + end)}";
        return scene;
    }

    /// <summary>
    /// The order is the order of telling, and V4 refers to these animals by index in its windows
    /// and by name in its answers and gifts.
    /// </summary>
    static readonly Word[] talkers =
    [
        new("dog", "🐶", "The dog says woof.", "Woof! Whose window is this?"),
        new("duck", "🦆", "The duck says quack.", "Quack! Who wants to swim?"),
        new("sheep", "🐑", "The sheep says baa.", "Baa, baa! Who is at home?"),
        new("hen", "🐔", "The hen says cluck.", "Cluck! Who has an egg for us?"), new("pig", "🐷", "The pig says oink.", "Oink, oink! Where are you?"),
    ];

    /// <summary>
    /// Builds two stages in one scene: closed windows that open as each animal is told about, and a
    /// hidden "Window" group with all of them open, in which the child searches.
    /// </summary>
    public Node V4()
    {
        // introSectionCount is the index of the last telling, not their number: with five animals
        // it is 4, and going on from section 4 brings up the search.
        var part = new C1_L13_V4 { introSectionCount = 4, answerList = ["sheep", "dog", "pig", "duck", "hen"] };
        // First the five sentences, then the questions in the order of answerList. A name there
        // that no talker has makes First throw.
        Tell(part, [.. talkers.Select(t => t.Sentence), .. part.answerList.Select(name => talkers.First(t => t.Text == name).Question)]);
        // Everybody lives behind a window of the barn, and whoever is told about opens the shutters.
        int[] windows = [3, 0, 4, 2, 1];
        // windows lists the talkers from left to right, so a talker's place is its index in it.
        // The dog is talker 0 at place 1: x = -680 + 340 = -340 and y = 200 - 70 = 130. Odd places
        // are the higher ones.
        Node At(int talker, params IEnumerable<IPiece?> with) => Group(talkers[talker].Text,
            -680 + Array.IndexOf(windows, talker) * 340, Array.IndexOf(windows, talker) % 2 * 200 - 70, 290, 290, with);
        static Node Open(Sprite who) => Group("open", 0, 0, 290, 290,
            new Shape { Color = "#5B3A2E", Radius = 60, Border = 18, BorderColor = Color.White, Touchable = false },
            Pic(who, 0, -8, 230));
        // The talkers come first, so that section n finds talker n. Each has a hidden child
        // "right", the open window, which the part shows and hides by that name.
        var scene = Scene(part,
        [
            new Backdrop(Place.Farm),
            .. talkers.Select((t, i) => At(i,
                Flat("shutter", -70, 0, 138, 284, "#8FD08A", 24),
                Flat("shutter", 70, 0, 138, 284, "#8FD08A", 24),
                Pill("knob", -18, 0, 18, 18, Color.White),
                Pill("knob", 18, 0, 18, 18, Color.White),
                Later(Group("right", 0, 0, 290, 290,
                    Flat("shutter", -165, 0, 44, 284, "#6DB56A", 14),
                    Flat("shutter", 165, 0, 44, 284, "#6DB56A", 14),
                    Open(t.Picture).Add(new Springy()).Node)))),
        ]);
        // The part opens a window when it steps to another section; the first one is opened here,
        // before there has been a step.
        scene[0]["right"].Show();
        // Added after the talkers, so that they keep the indexes 0 to 4.
        var barn = scene.Add(Group("barn", 0, 60, 1760, 800,
            new Shape { Color = "#E2574C", Bottom = "#B93E35", Radius = 40, Shadow = 14, Touchable = false },
            Panel("roof", 0, 400, 1820, 90, "#7D4A3A")));
        barn.Lowered = true;
        // In the end all are open, and whoever is found leans out and has something for us.
        Dictionary<string, Sprite> gifts = new() { ["sheep"] = "🧶", ["dog"] = "🦴", ["pig"] = "🌸", ["duck"] = "🪶", ["hen"] = "🥚" };
        // The part finds this group by the name "Window" and brings it to the front when the
        // telling is over. Its children follow windows, from left to right: hen, dog, pig, sheep,
        // duck.
        scene.Add(Later(Group("Window", 0, 0, 0, 0, windows.Select(talker =>
        {
            var (who, waits) = (talkers[talker], Open(talkers[talker].Picture));
            // The gift comes at .3 and sinks from .6 for .4, so the bounce sounds at 1, when it
            // arrives. A talker without an entry in gifts would throw here.
            var leans = Later(AsOne(
                Open(who.Picture),
                Pic(who.Picture, 0, -8, 230).Grows(1.35f, .1f, .3f).Bobs(0, 40, .1f),
                Pic(gifts[who.Text], 60, -60, 130).Comes(.3f).Moves(60, -190, .6f, .4f).Sounds("fx:bounce", 1)));
            var mark = RightMark(290, 290);
            // Ties the two looks of the window to the right mark: the quiet one waits, and the
            // leaning one acts.
            mark.Add(new ComesAlive { Waits = waits, Does = leans, Stays = false });
            return At(talker, new Shape { Color = Color.Clear }, mark, waits, leans, WrongSign(150)).Calls(part.buttonCallBack);
        }))));
        return scene;
    }

    /// <summary>
    /// colorAnswers runs parallel to the pictures: the chick takes 3, the frog 4, the tiger 2, the
    /// whale 1, the crab 0 and the octopus 5. Moving a picture means moving its number.
    /// </summary>
    public Node V5() => On(Place.Garden, new C1_L13_V5 { colorAnswers = [3, 4, 2, 1, 0, 5] }.Picture(Place.Beach,
        [Scenic.Oval(60, -200, 1200, 330, "#FFE9B8", "#F3CB85")],
        ("🐥", "Paint the chick yellow.", -350, -70, 180),
        ("🐸", "Paint the frog green.", -140, -85, 180),
        ("🐅", "Paint the tiger orange.", 120, -40, 290),
        ("🐳", "Paint the whale blue.", 470, 130, 270),
        ("🦀", "Paint the crab red.", 400, -95, 190),
        ("purple octopus", "Paint the octopus purple.", 750, -20, 250)));

    /// <summary>
    /// Each step names the speaker with a mood or pose, the line, and what else is on stage. The
    /// bee's place is written anew in each step, so it flies about Fox from line to line.
    /// </summary>
    public Node V6() => Dialogue(
        ("fox kneels", "What does the frog say?", "pond-frog size 1.35"),
        ("pip happy jumps", "Ribbit! The frog says ribbit!", "pond-frog up 80"),
        ("fox laughs", "And what does the bee say?", "🐝 at 60 200 size .6"),
        ("pip points", "Buzz! It's on your nose, Fox!", "🐝 at -580 70 size .45, fox surprised"),
        ("fox scared", "No! No! I shake my head!", "🐝 at -330 260 size .6"),
        ("pip happy waves", "Wave your hand! Bye-bye, bee!", "🐝 at 660 250 size .5"));

    /// <summary>
    /// Builds a parade of ten animals in two panels of five. Animal i is the right one in round i,
    /// so this order also sets the order of the questions.
    /// </summary>
    public Node V7()
    {
        (string Name, Sprite Picture)[] animals =
        [
            ("cow", "🐄"),
            ("cat", "🐈"),
            ("duck", "🦆"),
            ("horse", "🐎"),
            ("sheep", "🐑"),
            ("cat", "black cat"),
            ("duck", "🦆"),
            ("sheep", "🐏"),
            ("horse", "gray horse"),
            ("cow", "brown cow"),
        ];
        // The part's sounds table maps rounds to these clips: 0 cow, 1 horse, 2 cat, 3 sheep, 4
        // duck. Changing the animals or the clips means changing that table too.
        var part = new C1_L13_V7 { clipAnimals =
        [
            Spoken("Moo!", "bear"),
            Spoken("Neigh!", "dad"),
            Spoken("Meow!", "mouse"),
            Spoken("Baa!", "grandma"),
            Spoken("Quack!", "snail"),
        ] };
        Tell(part, [.. animals.Select((animal, i) => i < 5 ? $"Touch the {animal.Name}!" : $"Where is the {animal.Name}? Quick!")]);
        // i * 3 % 5 mixes the places, so animals are not asked for in walking order: 0 to 4 stand
        // at 0, 1200, 400, 1600 and 800. The wrong sign must stay the first child, since the part
        // pulses child 0. The index in the name tells "cat 1" from "cat 5".
        part.itemsList = [.. animals.Select((animal, i) => Group($"{animal.Name} {i}",
            i * 3 % 5 * 400, i % 2 * 60, 340, 340, new Shape { Color = Color.Clear },
            WrongSign(170),
            Pic(animal.Picture, 0, 0, 320)).Calls(part.ClickItem, i))];
        // Takes five items from the given index; the part likewise counts five to a panel when it
        // chooses which one to show.
        Node Panel(string name, int from) => Group(name, 1400, -170, 0, 0, part.itemsList[from..(from + 5)]);
        // The part uses these children by index: 0 for too late, 1 for won, 2 for the button,
        // which it shows half a second after a loss.
        part.resultObj = Later(Cover("result", Color.Ink.Fade(.4f),
            Group("late", 0, 90, 900, 600, new PopUp(), Friend("fox", -230, Pose.Think, .9f, -300), Pic("💨", 230, 0, 300)),
            Later(Group("won", 0, 90, 900, 600,
                new PopUp(),
                Friend("fox", -300, Pose.Cheer, .9f, -300),
                Pic("🏆", 0, 30, 330),
                Friend("pip", 300, Pose.Cheer, .9f, -300))),
            Later(RoundButton("again", "refresh", 0, -330, 170, Color.Orange, part.ReplayGame))));
        // The parade must be the first node, because the part switches panels through Node[0].
        var scene = Scene(part,
            new Backdrop(Place.Street),
            Group("parade", 0, 0, 0, 0, Panel("first", 0), Later(Panel("second", 5))),
            part.resultObj);
        // Moves a panel from 1150 to -2750, so that even the item at 1600 ends at -1150. The cue
        // at 10.9 falls within the length of 11 and lets the part judge the round; after a right
        // touch the part triples the speed, so it comes sooner.
        Motion March(string name, string panel, Action end)
        {
            var motion = new Motion
            {
                Name = name,
                Length = 11,
                Tracks = [Track.Of($"parade/{panel}", Moves.X, (0, 1150), (11, -2750))],
                Cues = [new() { Time = 10.9f }],
            };
            // Keeps the walk at an even pace instead of easing in and out.
            motion.Tracks[0].Smooth = false;
            motion.Cues[0].Call.Add(end);
            return motion;
        }
        // The part plays these motions by name, so "First Panel" and "Second Panel" must stay as
        // they are.
        scene.Add(new Animator
        {
            First = "-",
            Motions = [March("First Panel", "first", part.EndFirstAnimation), March("Second Panel", "second", part.EndSecondAnimation)],
        });
        return scene;
    }

    public Node V8()
    {
        var part = new C1_L13_V8();
        // Each question is paired with its spot, and question q is answered by picture q, so they
        // move together. The function of a spot receives its picture and returns what happens when
        // it is found. The horse runs out to 1300 by .8, is set to -1300 within .01, and runs back
        // to 610 from .9 on.
        return On(Place.Beach, WithCounter(part.LooksFor(part.ClickItem, Host(),
            [
                Scenic.Oval(300, -470, 1900, 800, "#FFE9B8", "#F3CB85"),
                Pic("🌻", 870, -10, 280),
            ],
            ("Moo! I have milk for you.", Spot("", "🐄", -50, -10, 260, cow => AsOne(cow, Pic("🥛", 70, -80, 150).Comes(.1f)))),
            ("Meow! I'm small, and I like fish.", Spot("", "🐈", -120, -265, 170,
                cat => AsOne(cat.Bobs(0, 130, .3f), Pic("🐟", 120, 60, 130).Moves(-20, 230, .1f, .3f).Moves(-120, -80, .4f, .2f).Leaves(.7f)))),
            ("Quack, quack! I can swim.", Spot("", "🦆", -400, -70, 170, duck => duck.Moves(-200, -70, .1f, 1.6f))),
            ("Woof! Throw the ball!", Spot("", "white dog", 300, -265, 190, dog => AsOne(
                dog.Bobs(230, 0, .3f, .6f),
                Pic("⚽", 210, -200, 100).Moves(610, -270, .1f, .6f).Moves(390, -290, .9f, .6f).Sounds("fx:bounce", .1f)))),
            ("Baa! I'm soft and white.", Spot("", "🐑", 250, -5, 240, sheep => sheep.Wobbles(7, .1f).Grows(1.3f, .1f, .4f))),
            ("Neigh! I can run so fast!", Spot("", "🐎", 610, -20, 330,
                horse => horse.Moves(1300, -20, .1f, .7f).Moves(-1300, -20, .8f, .01f).Moves(610, -20, .9f, .9f).Sounds("fx:whoosh", .1f))),
            ("Oink! Where is my mud?", Spot("", "🐖", 560, -255, 190,
                pig => AsOne(Pic("mud", 560, -305, 330).Comes(.1f), pig.Bobs(0, 150, .1f).Sounds("fx:splash", .7f)))),
            ("Cluck, cluck! My egg is here!",
                Spot("", "🐓", 800, -235, 190, hen => AsOne(Pic("🥚", 790, -295, 100).Comes(.3f), hen.Moves(870, -235, .1f, .3f)))),
            ("Ribbit! I'm green, and I jump.",
                Spot("", Doing("🐸", Pose.Jump), -350, -260, 260, frog => frog.Bobs(0, 330, .1f, .35f).Bobs(0, 200, .9f))),
            ("Buzz! I fly to the flowers.", Spot("", "🐝", 420, 260, 160, bee => bee.Moves(640, 330, .1f, .5f).Moves(860, 70, .6f, .6f)))),
            part, Grows.Sandcastle));
    }
}
