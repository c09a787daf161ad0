/*
 * Builds the picture quizzes about doors and neighbours: each method lists its questions, makes
 * pages for them and returns one node tree. V2 and V3 first fill the fields of a part and then put
 * nodes held by that part into the scene, so those fields must be set before the pages are made.
 * V4 and V6 go straight to PhotoWall and AskOnPages, while V8 wraps its pages in a part, a counter
 * and a closing party. An answer and its picture are tied together by a name, which must be the
 * same text in both places. Places in the pictures rely on Hall, Floors, Door and Stairs of the
 * same class.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who lives behind which door? And why does the whole house shake?
public sealed partial class C4_L22
{
    // Six doors as large as the stage: the same colours are upstairs and downstairs.
    public Node V2()
    {
        // The same constant goes to quizStr and to Spoken, so the text shown and the voice heard
        // can't drift apart when the sentence is changed.
        const string look = "What a colourful house! Who is at home?";
        (string Name, string Colour, Func<float, float, Node> Home, string Line)[] doors =
        [
            ("red upstairs", "red", (x, y) => Friend("fox", x, Pose.Wave, .62f, y), "Touch the red door upstairs."),
            ("green upstairs", "green", (x, y) => Friend("🐾🐸", x, Pose.Cheer, .62f, y), "Where is the green door?"),
            ("blue upstairs", "blue", (x, y) => Friend("mouse", x, Pose.Dance, .8f, y), "Touch the blue door upstairs."),
            ("blue downstairs", "blue", (x, y) => Friend("bear", x, Pose.Hold, .62f, y, "🍯"), "Touch the blue door downstairs."),
            ("yellow downstairs", "yellow", (x, y) => Friend("🦁", x, Pose.Cheer, .62f, y), "Touch the yellow door."),
            ("red downstairs", "red", (x, y) => Friend("panda", x, Pose.Wave, .62f, y), "Now the red door downstairs."),
        ];
        // Indices into doors, in the order of asking: fox, bear, frog, panda, lion, mouse. Doors
        // of one colour are kept apart, red at the first and fourth place and blue at the second
        // and last. Each index from 0 to 5 must stand here once, or a door is asked twice or not
        // at all.
        int[] order = [0, 3, 1, 5, 4, 2];
        // The answers are names with the floor in them, such as "blue downstairs", because the
        // colour alone would fit two doors. They are taken through order, just as the spoken lines
        // are further down.
        var part = new C4_L22_V2
        {
            quizStr = look,
            quizClip = Spoken(look),
            introSectionCount = 2,
            answerList = [.. order.Select(i => doors[i].Name)],
            rightAudio = "fx:right",
        };
        // Three lines for the introduction come first, then six questions through the same order
        // as answerList. The first question is therefore doors[0].Line and the second
        // doors[3].Line. If one list were sorted otherwise, the voice would ask for one door and
        // the answer would be another.
        Tell(part,
        [
            "This is the red door. Fox lives here.",
            "Who lives upstairs, behind the blue door? A mouse!",
            "The yellow door is downstairs. Who lives there? Roar!",
            .. order.Select(i => doors[i].Line),
        ]);
        // Column of a door: the remainder is taken before the multiplication, so doors 0 and 3
        // stand at -610, 1 and 4 at 0, and 2 and 5 at 610.
        static float X(int i) => -610 + i % 3 * 610;
        // The first three entries of doors are upstairs and the rest downstairs. Moving an entry
        // across that border moves its door to the other floor, and its name and line would then
        // be wrong.
        static float Y(int i) => i < 3 ? 308 : -140;
        // Called once for the view from outside and once for the house with its answers. As a
        // method it gives each group a front of its own, with the same measures, so the doors sit
        // alike in both.
        static Node House() => Front(0, 1960, 76, -372, -305, 305);
        // Who is at home stays at the open door.
        Node Entrance((string Name, string Colour, Func<float, float, Node> Home, string Line) d, int i) =>
            Spot(d.Name, X(i), Y(i), 400, 420, Pic($"{d.Colour} door", X(i), Y(i), 420).Floating(), Pic($"open {d.Colour} door", X(i), Y(i), 420).Floating(), d.Home(X(i) + 20, Y(i) - 200));
        // Before the first question the whole house is looked at.
        part.announcer = Later(Group("outside", 0, 0, World.Width, World.Height, [House(), .. doors.Select((d, i) => Pic($"{d.Colour} door", X(i), Y(i), 420))]));
        // Three story pages come first, in step with the three opening lines: the fox behind the
        // red door, the mouse upstairs and the lion downstairs. The house with the six Spots
        // follows. The announcer is last and is the very node set on the part above, so that
        // assignment has to stay before this line.
        return On(Place.Paper, Scene(part,
            Hall(Peach, 1.3f, Pic("open red door", 60, 30, 980).Floating(), Friend("fox", 80, Pose.Wave, 1.25f, -400).Comes(1.2f), Door("red", 60, 980).Leaves(1.2f), Friend("rabbit", -620, Pose.Point, 1.2f, Foot).FacingRight()),
            Floors(new(Place.Bedroom) { Without = Furnishing.All }, new(Place.Room) { Without = Furnishing.All },
                Pic("open blue door", 330, 290, 420).Floating(), Friend("mouse", 350, Pose.Wave, .9f, Above).Comes(1.4f), Pic("blue door", 330, 290, 420).Floating().Leaves(1.4f),
                Pic("red door", 330, -180, 420).Floating(), Friend("rabbit", -330, Pose.PointUp, .82f, -400).FacingRight()),
            Floors(new(Place.Room) { Without = Furnishing.All }, new(Place.LivingRoom) { Without = Furnishing.All },
                Pic("green door", -330, 290, 420).Floating(), Pic("open yellow door", 330, -180, 420).Floating(), Friend("🦁", 620, Pose.Cheer, .82f, -400).Comes(2), Pic("yellow door", 330, -180, 420).Floating().Leaves(2),
                Friend("rabbit", -330, Pose.Ears, .82f, -400).Feels(Feeling.Surprised).FacingRight()),
            Later(Group("house", 0, 0, World.Width, World.Height, [House(), .. doors.Select(Entrance)])),
            part.announcer));
    }

    // Rabbit is at home, each time in another room. One sees a shadow in the window of the door, and three photos of neighbours.
    public Node V3()
    {
        (string Name, Sprite Picture, string Voice, string Line, string[] Others, Place Where, Mood Hour, Node There, string Reply, Node Comes)[] visitors =
        [
            ("mouse", "🐭", "mouse", "Knock, knock! I'm very small, and I like cheese.", ["bear", "panda"], Place.Kitchen, Mood.Day, Pic("🧀", 90, -300, 300),
                "It's me, Mouse! Yum, yum!", AsOne(Pic("🧀", -60, -170, 860), Friend("mouse", -60, Pose.Cheer, 1, 90).Floating(), Friend("rabbit", 600, Pose.Laugh, 1.3f, Foot))),
            ("bear", "🐻", "bear", "Knock, knock! Do you have some honey for me?", ["fox", "frog"], Place.LivingRoom, Mood.Evening, Pic("🍯", 90, -290, 330),
                "It's me, Bear! I love your honey.", AsOne(Friend("bear", -230, Pose.Hold, 1.7f, -520, "🍯").Feels(Feeling.Yummy), Friend("rabbit", 480, Pose.Shrug, 1.2f, Foot))),
            ("dog", "🐶", "jun", "Knock, knock! Woof! Is my ball in your room?", ["mouse", "panda"], Place.Room, Mood.Day, Pic("⚽", 90, -330, 230),
                "It's me, Dog! Woof, here it is!", AsOne(Friend("🐕", -260, Pose.Jump, 1.8f, Foot), Pic("⚽", 130, -60, 260).Floating(), Friend("rabbit", 560, Pose.Fall, 1.2f, Foot))),
            ("frog", "🐸", "zarir", "Knock, knock! I'm green. Can I swim in your bath?", ["dog", "bear"], Place.Bathroom, Mood.Day, Pic("rubber-duck", 90, -330, 230),
                "It's me, Frog! Splash!", AsOne(Friend("🐾🐸", -130, Pose.Cheer, 1.5f, -260).Floating(), Near("long bath", -130, -210, 1050), Pic("💦", -560, 230, 300).Floating(), Friend("rabbit", 660, Pose.Mouth, 1.2f, Foot).Feels(Feeling.Surprised))),
            ("fox", "🦊", "fox", "Knock, knock! I'm orange, and I have a soft tail.", ["frog", "mouse"], Place.Party, Mood.Evening, Pic("🎂", 90, -300, 280),
                "It's me, Fox! Let's dance!", AsOne(Friend("fox", -330, Pose.Dance, 1.5f, Foot), Friend("rabbit", 330, Pose.Dance, 1.4f, Foot), Pic("🎶", 0, 330, 260).Floating())),
            ("panda", "🐼", "panda", "Knock, knock! I'm black and white, and I'm so tired.", ["dog", "fox"], Place.Bedroom, Mood.Night, Pic("pillow", 90, -330, 330),
                "It's me, Panda! Good night!", AsOne(Friend("panda", -60, Pose.SleepInBed, 1.5f, -470), Friend("rabbit", -760, Pose.Hush, 1.1f, Foot).Feels(Feeling.Surprised))),
        ];
        // One door colour for each visitor, by turn: the mouse knocks at green, the bear at blue.
        // The list is read with the visitor's index, so a seventh visitor without a seventh colour
        // would throw.
        string[] colours = ["green", "blue", "orange", "purple", "pink", "red"];
        // One entry of data for each visitor, as Lacks demands. The interval is the length of the
        // visitor's own spoken line: PQuestion waits that long and then puts "Who is it?" in its
        // place, unless another round has begun meanwhile. A line changed here brings its new
        // waiting time along.
        var part = new C4_L22_V3 { data = [.. visitors.Select(v => new C4_L22_V3_Data { interval = Spoken(v.Line, v.Voice).Length, extra_str = "Who is it?" })] };
        // The door is now at the left, now at the right.
        static float Side(int turn) => turn % 2 == 0 ? -1 : 1;
        // The shadows are kept in part.objs so that TellQuestion can show just the one of the
        // present question, and NextQuestion can hide them all with -1. They must exist before the
        // scene is built, which sets the same nodes into the pages. Index and turn have to agree.
        // Only the panda has a sleeping sign beside the shadow; for the others that piece is null.
        part.objs = [.. visitors.Select((v, turn) => Later(Group("visitor", Side(turn) * 590, 130, 0, 0, new PopUp(), ShadowOf(v.Picture, 330), v.Name == "panda" ? Pic("💤", 130, 140, 130) : null)))];
        // Two boxes make the frame and the paper, and the face is looked up by name in visitors.
        // First throws when nobody has that name, so Others may hold only names from the table.
        // The frog's picture is drawn at 230 instead of 300.
        Node Photo(string who, float x, float y) => AsOne(
            Box(x, y, 400, 250, 30, "#E2B04A", "#C98E3C"), Box(x, y, 360, 214, 18, "#E4F3FF", "#BFE0F7"),
            Pic(visitors.First(v => v.Name == who).Picture, x, y, who == "frog" ? 230 : 300).Floating());
        // Each visitor becomes a question page and a page for the answer. By receives the part
        // together with this building step, and the pages follow the order of visitors, on which
        // data, objs and colours depend, too.
        var scene = By(part, () => AskOnPages(Place.Paper, "rabbit", [.. visitors.Select((v, turn) =>
        {
            // Door and photos are on opposite sides. At turn 0 Side gives -1, so the door is at
            // -590 and the photos at 640; at turn 1 it is 590 and -640.
            var (door, photos) = (Side(turn) * 590, Side(turn) * -640);
            // Rabbit stands between the middle and the door, at -190 or 190. On odd turns the door
            // is at the right, and she is turned round below so that her ear is still towards it.
            var listens = Friend("rabbit", Side(turn) * 190, Pose.Listen, 1.1f, Foot);
            // The door comes first, then its window and the shadow, so that the shadow lies upon
            // the glass. The thing from There keeps its height, but its x of 90 is replaced by 170
            // or -170, on the side away from the door. Photos are 250 high and stand at 300, 25
            // and -250, which leaves 25 between them. Each Spot bears the name of its visitor, and
            // the right one is v.Name.
            return new QuestionPage(v.Line, v.Name, View(new(v.Where, v.Hour), 1.3f, 0, 60,
            [
                Door(colours[turn], door, 1000),
                Box(door, 130, 400, 420, 36, "#E9F8FF", "#BFE4FA").Edged(18, Color.White),
                part.objs[turn],
                turn % 2 == 0 ? listens : listens.FacingRight(),
                v.There.At(Side(turn) * -170, v.There.Position.Y),
                .. Among(v.Name, turn + 1, v.Others).Select((who, i) => Spot(who, photos, 300 - i * 275, 400, 250, Photo(who, photos, 300 - i * 275))),
            ]), v.Reply).Then(View(new(v.Where, v.Hour), 1.5f, 0, 60, v.Comes));
        })]));
        // Voices are given after the scene is built, because the loop writes into part.problems
        // and part.cards, which this method doesn't fill itself. Both are read with the visitor's
        // index. The second clip says the same words as extra_str in data, so the two must be
        // changed together.
        foreach (var (i, visitor) in visitors.Index())
        {
            (part.problems[i]._questionAudio, part.problems[i]._extraAudio) = (Spoken(visitor.Line, visitor.Voice), Spoken("Who is it?"));
            // The reply is already on the page as text; here it gets the visitor's own voice, such
            // as "jun" for the dog, whose name and voice differ.
            part.cards[i]._rightaudio = Spoken(visitor.Reply, visitor.Voice);
        }
        return scene;
    }

    /// <summary>
    /// Lift and passenger share one x, so the whole picture can be moved with one number: V4 leaves
    /// it at 60, and V6 puts it at -330, where its closed lift stands. The elephant is drawn at 1.6
    /// to fill the lift, others at 1.05.
    /// </summary>
    static Node InTheLift(string who, float x = 60) => AsOne(Pic("open lift", x, 30, 980).Floating(), Friend(who, x, Pose.Wave, who == "🐘" ? 1.6f : 1.05f, -400));

    /// <summary>
    /// The five words and the five groups below are in the same order, from knock to downstairs.
    /// Each group holds a first picture, a sentence and the picture that goes with that sentence.
    /// The clues depend on the floors: for "upstairs" Rabbit must be over Bear, and for
    /// "downstairs" she must be under the elephant.
    /// </summary>
    public Node V4() => PhotoWall("snail", Place.LivingRoom, Words.Asking(
            ("knock", "I have no key. What do I do?"),
            ("neighbour", "I can hear him sing through the wall. Who is it?"),
            ("lift", "Doors open, doors close, and up we go!"),
            ("upstairs", "Rabbit is over Bear's head. Where is she?"),
            ("downstairs", "There is an elephant over Rabbit's head. Where is Rabbit?")),
        (Hall(Peach, 1.4f, Door("blue", 330), Friend("rabbit", -170, Pose.Knock, 1.35f, Foot).AtIt().FacingRight().Sounds("fx:knock", .3f).Sounds("fx:knock", .6f)),
            "Knock, knock! Oh, an elephant opens the door!", Hall(Peach, 1.4f,
                Pic("open blue door", 330, 30, 940).Floating(), Friend("🐘", 330, Pose.Wave, 1.2f, -400).Floating(), Friend("rabbit", -430, Pose.Head, 1.3f, -430).FacingRight().Feels(Feeling.Surprised))),
        (Hall(Green, 1.2f, Pic("open blue door", 330, 30, 940).Floating(), Friend("rabbit", -520, Pose.Wave, 1, Foot).FacingRight(), Friend("grandpa", 240, Pose.Sing, 1.35f, -460), Pic("🎶", -130, 300, 260).Floating()),
            "My neighbour sings, and now Rabbit sings, too. Oh no!", Hall(Green, 1.2f,
                Friend("grandpa", -330, Pose.Sing, 1.25f, -430).FacingRight(), Friend("rabbit", 200, Pose.Sing, 1.25f, -430), Friend("owl", 720, Pose.Ears, 1, -430).Feels(Feeling.Surprised), Pic("🎶", -60, 330, 260).Floating().Comes(.4f))),
        (Hall(Blue, 1.3f, InTheLift("🐘"), Friend("owl", -600, Pose.Head, 1.1f, Foot).Feels(Feeling.Surprised)),
            "The elephant is out. Now Mouse has a very big lift!", Hall(Blue, 1.3f, InTheLift("mouse"), Friend("🐘", -640, Pose.Wave, 1.5f, -430).FacingRight())),
        (Floors(new(Place.Bedroom), new(Place.LivingRoom), Friend("rabbit", 0, Pose.Dance, .68f, Above), Lamp(10), Friend("bear", -330, Pose.PointUp, .82f, -400)),
            "Upstairs they dance, and downstairs, too!", Floors(new(Place.Bedroom), new(Place.LivingRoom),
                Friend("rabbit", -200, Pose.Dance, .68f, Above), Friend("mouse", 200, Pose.Dance, .6f, Above), Lamp(10), Friend("bear", -60, Pose.Dance, .82f, -400))),
        (Floors(new(Place.Room), new(Place.Kitchen), Friend("🐘", -60, Pose.Cheer, 1.25f, Above), Lamp(24), Friend("rabbit", -330, Pose.Ears, .82f, -400).Feels(Feeling.Surprised)),
            "The elephant jumps, and Rabbit has a new hat.", Floors(new(Place.Room), new(Place.Kitchen),
                Friend("🐘", -60, Pose.Jump, 1.1f, Above).Bobs(0, 40, .3f), Lamp(24), Friend("rabbit", -130, Pose.Cheer, .82f, -400, wears: "hard hat"))));

    // The word that is found happens.
    public Node V6()
    {
        // Kept in a variable because the page shows this rabbit and Instead names it as the one to
        // be replaced. A second call of Friend would be another node, and two rabbits would be
        // seen.
        var above = Friend("rabbit", -130, Pose.Shrug, .7f, Above);
        // In each question the word in brackets, the answer after it and the first word of Boards
        // are the same, and that word is also among the three boards. What follows the boards acts
        // the word out. For "downstairs" Rabbit drops from 120 to -400, starting at .1 and taking
        // .6, so the bounce at .7 is heard as she lands.
        return AskOnPages(Place.Paper, "rabbit",
            new("My legs are so tired! Let's take the [lift].", "lift", Hall(Blue, 1.3f, [Pic("lift", -330, 30, 980).Floating(), .. Boards("lift", ["knock", "lift", "upstairs"], InTheLift("🐘", -330))])),
            new("The party is in the living room. Come [downstairs]!", "downstairs", Floors(new(Place.Bedroom), new(Place.LivingRoom), [above, Friend("fox", -560, Pose.Dance, .8f, -400), Pic("🎂", -330, -290, 240),
                .. Boards("downstairs", ["downstairs", "upstairs", "neighbour"], new Instead { of = above },
                    Friend("rabbit", -130, Pose.Dance, .95f, 120).Moves(-130, -400, .1f, .6f).Sounds("fx:bounce", .7f), Friend("bear", 200, Pose.Clap, .82f, -400))])),
            new("The door is shut, and there's no bell. I have to [knock].", "knock",
                Hall(Peach, 1.5f, [Door("red", -130, 1000), .. Boards("knock", ["lift", "neighbour", "knock"],
                    Friend("rabbit", -640, Pose.Knock, 1.3f, Foot).AtIt().FacingRight().Sounds("fx:knock", .1f).Sounds("fx:knock", .4f), Pic("💥", -230, 150, 260).Floating().Comes(.2f))])),
            new("Boom, boom, boom! Who's jumping [upstairs]?", "upstairs", Floors(new(Place.Room), new(Place.Kitchen),
                [Friend("bear", -60, Pose.Think, .82f, -400), .. Boards("upstairs", ["downstairs", "knock", "upstairs"], Friend("🐘", -300, Pose.Cheer, 1.25f, Above).Bobs(0, 40, .1f).Bobs(0, 40, .9f))])),
            new("Who lives behind this green door? Hello, [neighbour]!", "neighbour",
                Hall(Purple, 1.4f, [Door("green", -330, 980), .. Boards("neighbour", ["neighbour", "lift", "downstairs"],
                    Pic("open green door", -330, 30, 980).Floating(), Friend("grandpa", -320, Pose.Wave, 1.15f, -400), Pic("❤️", -40, 300, 190).Floating().Comes(.3f))])));
    }

    // Everybody comes to the party, and in the end it is one too many.
    public Node V8()
    {
        // Used for the text and for the clip of the opening, so both say the same.
        const string line = "Welcome to my party, neighbours! Who knows the answer?";
        // A room has no picture of its own to touch, so a clear surface of 760 by 400 takes the
        // tap. At 310 it reaches from 110 to 510, and at -160 from -360 to 40, so neither covers
        // the plank between the floors. Whatever is passed as then belongs to the right answer;
        // the other room gets nothing.
        static Node Room(string name, float y, params IEnumerable<IPiece?> then) => Spot(name, 0, y, 760, 400, Flat("room", 0, y, 760, 400, Color.Clear, 0), then);
        // Half the size is added to Foot, so the thing stands on the ground whatever its size: 420
        // puts its middle 210 above Foot, 360 puts it 180 above.
        static Node Other(string name, Sprite look, float x, float size = 420) => Spot(name, look, x, Foot + size * .5f, size, thing => thing);
        // The door is 90 to the right of x and the mouse 130 to the left, so x is about the middle
        // of both. The colour can be chosen because the right answers go on with a red door at the
        // same place.
        static Node Knocking(float x, string door = "white") => AsOne(Pic($"{door} door", x + 90, -90, 640).Floating(), Friend("mouse", x - 130, Pose.Knock, 1, Foot).AtIt().FacingRight());
        // Knocking as a wrong choice, with nothing to follow it. Where "knock" is the answer, the
        // page writes its own Spot with what happens next.
        static Node Knocks(float x) => Spot("knock", x, -110, 480, 600, Knocking(x));
        // The closed lift as a wrong choice. The question about the lift has a larger one of its
        // own, which opens.
        static Node Lift(float x) => Spot("lift", x, -110, 460, 600, Pic("lift", x, -110, 600).Floating());
        // The snail as a wrong choice, standing on Foot. In the question about ten stairs it is
        // the answer and has its own Spot.
        static Node Snail(float x) => Spot("snail", x, -240, 380, 380, Friend("snail", x, Pose.Stand, 1.05f, Foot));
        // These two are named because each is put on its page and is then given to Instead, which
        // needs the same node to take it away when the new picture comes.
        Node broken = Friend("fox", -640, Pose.Think, 1.15f, Foot).FacingRight(), late = Friend("rabbit", -660, Pose.Think, 1.15f, Foot).FacingRight();
        // Ten questions, and the answer of each is also the name of a Spot on its page. "knock"
        // and "neighbour" are asked twice, with new pictures. In the last one i / 2 is a whole
        // number, so the four chicks stand at -560, -340, 340 and 560 and leave the middle to
        // grandpa. The three rings of the second knock grow by 62 and come at .3, .6 and .9, one
        // for each knock.
        var quiz = By(new C4_L22_V8 { initStr = line, initClip = Spoken(line) }, () => AskOnPages(Place.Street, "rabbit",
            new("The door is closed, and the bell is broken. What now?", "knock", Hall(Peach, 1.2f, broken, Lift(160),
                Spot("knock", 660, -90, 480, 640, Knocking(660, "red"), new Instead { of = broken },
                    Pic("open red door", 660, -60, 700).Floating(), Friend("rabbit", 670, Pose.Cheer, .85f, -360), Friend("fox", 180, Pose.Clap, 1.15f, Foot)))),
            new("It's a little room, and it goes up and down.", "lift", Hall(Blue, 1.4f, Snail(-640),
                Spot("lift", 0, -30, 560, 800, Pic("lift", 0, -40, 800).Floating(), Pic("open lift", 0, -40, 800).Floating(), Friend("🐘", 0, Pose.Wave, .95f, -390)), Knocks(640))),
            new("He lives next door, and he waves to us. Who is he?", "neighbour", View(Place.Garden, 1.3f, 0, 50, Front(0, 1960, 700, -372, -380, 380), Other("carrot", "🥕", -680),
                Spot("neighbour", 0, -30, 560, 800, AsOne(Pic("open blue door", 0, -30, 800).Floating(), Friend("grandpa", 10, Pose.Wave, .95f, -390)),
                    Pic("open blue door", 0, -30, 800).Floating(), Friend("grandpa", 10, Pose.Hold, .95f, -390, "🎂")), Snail(680))),
            new("Bear is wet up to his ears. Where is he?", "bath", View(Place.Bathroom, 1.3f, 0, 50,
                Spot("bath", 0, -180, 820, 460, Near("long bath", 0, -200, 860), Friend("bear", 0, Pose.Ears, 1.15f, -330).Wears(Clothes.Bathing).Floating(), Near("long bath", 0, -200, 860), Pic("🫧", 480, 130, 260).Comes(.2f)),
                Other("carrot", "🥕", -700, 360), Knocks(740)).Bare(Furnishing.Bath)),
            new("Rabbit can nearly touch the roof. Where is she?", "upstairs", Floors(new(Place.Bedroom), new(Place.LivingRoom),
                Room("upstairs", 310, Friend("rabbit", 0, Pose.PointUp, .7f, Above)), Room("downstairs", -160))),
            new("Rabbit smells the flowers, and there is a room above her.", "downstairs", Floors(new(Place.Room), new(Place.Kitchen), Table(520, -430, 360, 170), Pic("💐", 470, -170, 250).Floating(),
                Room("upstairs", 310), Room("downstairs", -160, Friend("rabbit", 260, Pose.Nose, .82f, -400).FacingRight(), Friend("🐘", -260, Pose.Cheer, 1.2f, Above)))),
            new QuestionPage("Who needs a whole day for ten stairs?", "snail", Hall(Yellow, 1.5f, Spot("rabbit", -620, -150, 400, 600, Friend("rabbit", -620, Pose.Stand, 1.1f, Foot)),
                Spot("snail", 0, -200, 480, 480, Friend("snail", 0, Pose.Stand, 1.35f, Foot)),
                Spot("elephant", 640, -160, 520, 560, Friend("🐘", 640, Pose.Stand, 1.2f, Foot))))
                .Then(Hall(Yellow, 1.7f, Stairs(), Friend("snail", -150, Pose.Cheer, .95f, Step).FacingRight(), Friend("rabbit", -640, Pose.Clap, 1.3f, Foot).FacingRight())),
            new("It's orange. It shows Rabbit her door.", "carrot", Hall(Peach, 1.3f, late, Other("flower", "🌷", -160),
                Spot("carrot", 330, -190, 460, 460, Pic("🥕", 330, -190, 460), new Instead { of = late }, Door("yellow", 300, 960), Pic("🥕", 300, 230, 260).Floating(), Friend("rabbit", -330, Pose.Cheer, 1.2f, Foot)), Snail(790))),
            new("Once, twice, three times! Ouch, my hand!", "knock", View(new Backdrop(Place.Street, Mood.Night | Mood.Snow), 1.3f, 0, 50, Front(560, 900, 700, -372), Other("carrot", "🥕", -700), Snail(-260),
                Spot("knock", 560, -60, 560, 740, Knocking(560, "red"), Pic("red door", 560, -60, 740).Floating(),
                    Friend("fox", 190, Pose.Knock, 1.2f, Foot).AtIt().FacingRight().Dressed(hands: "#F0505A").Feels(Feeling.Surprised),
                    AsOne(Enumerable.Range(1, 3).Select(i => Oval(480, -20, 62 * i, 62 * i, "#FFFFFF00").Edged(10, "#FFC73F").Comes(i * .3f)))))),
            new("He has a lot of eggs for our cake. Thank you!", "neighbour", View(new Backdrop(Place.Farm, Mood.Evening), 1.3f, 0, 50, Other("carrot", "🥕", -640),
                Spot("neighbour", 0, -100, 560, 700, Friend("grandpa", 0, Pose.Hold, 1.35f, Foot, "🥚"),
                    Friend("grandpa", 0, Pose.Shrug, 1.35f, Foot), AsOne(Enumerable.Range(0, 4).Select(i => Friend("🐥", -560 + i * 220 + i / 2 * 460, Pose.Cheer, .75f, Foot).Comes(.1f + i * .1f)))), Snail(660)))));
        // The party has to fit the closing sentence: the cake stands on the upper floor, and the
        // fox, the bear and grandpa dance at -400 on the lower one. Rabbit and the elephant use
        // Above, so they stay upstairs if the floor is moved.
        return WithCounter(quiz, Floors(new(Place.Bedroom), new(Place.LivingRoom),
                Friend("rabbit", -480, Pose.Dance, .7f, Above), Pic("🎂", -160, 200, 300), Friend("🐘", 330, Pose.Dance, 1, Above), Lamp(20),
                Friend("fox", -640, Pose.Dance, .82f, -400), Friend("bear", -260, Pose.Dance, .82f, -400), Friend("grandpa", 260, Pose.Dance, .82f, -400), Friend("snail", 640, Pose.Cheer, .9f, -400)))
            .Ends("rabbit", "Come in! Upstairs there is cake, and downstairs we dance.");
    }
}
