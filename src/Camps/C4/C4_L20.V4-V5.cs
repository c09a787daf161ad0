/*
 * Makes two quizzes of six questions, in which a lesson is found among three. In V4 friends wait
 * under a bell, and in V5 there are closed doors. In both, a local Ask builds one page: Among
 * mixes the right lesson with two others, each becomes a Spot under the lesson's name, and the
 * right one also carries the nodes that show what happens when it is found. Works draws a lesson
 * in full swing for both quizzes. A counter, turn, goes up with each Ask and picks the scenery, so
 * the order of the calls decides where a question takes place.
 */
namespace Kestova.Camps;

// The bell rings for the right lesson, doors open, and everything goes home.
public sealed partial class C4_L20
{
    // They wait for their lesson, each with what it needs.
    static Node Waiting(string lesson, float x) => lesson switch
    {
        "music" => Friend("rabbit", x, Pose.Hold, 1.1f, NearFeet, "🎻").Feels(Feeling.Bored),
        "art" => Friend("panda", x, Pose.Hold, 1.1f, NearFeet, "🎨").Feels(Feeling.Bored),
        "PE" => Friend("bear", x, Pose.Hold, 1.1f, NearFeet, "⚽").Feels(Feeling.Bored),
        "maths" => AsOne(Chalked("1+2=?", x, 235, .9f), Friend("owl", x, Pose.Think, .95f, NearFeet).Feels(Feeling.Bored)),
        "Chinese" => AsOne(Chalked("中", x, 235, .9f), Friend("mei", x, Pose.Think, .9f, NearFeet).Feels(Feeling.Bored)),
        _ => AsOne(Chalked("AB", x, 235, .9f), Friend("jun", x, Pose.Think, .9f, NearFeet).Feels(Feeling.Bored)),
    };

    /// <summary>
    /// Each lesson comes back as a single node around x, so V4 can put it where the friend was
    /// waiting, and V5 can build it at 0 and shrink it to fit a doorway. The boards finish what
    /// Waiting began: "1+2=?" becomes "1+2=3", and "AB" becomes "ABC". English is the default arm,
    /// so a misspelt lesson shows Jun and raises no error.
    /// </summary>
    static Node Works(string lesson, float x) => lesson switch
    {
        "music" => AsOne(Friend("rabbit", x, Pose.PlayTheViolin, 1.25f, NearFeet), Pic("🎵", x - 190, 260, 170).Comes(.2f), Pic("🎶", x + 210, 300, 190).Comes(.6f)),
        "art" => AsOne(Pic("🌈", x, 130, 620).Comes(.2f), Friend("panda", x, Pose.Hold, 1.15f, NearFeet, "🖌️").Feels(Feeling.Happy)),
        "PE" => AsOne(Friend("bear", x, Pose.Kick, 1.15f, NearFeet), Pic("👟", x - 190, -370, 190)),
        "maths" => AsOne(Chalked("1+2=3", x, 240, .95f), Friend("owl", x, Pose.Cheer, .95f, NearFeet)),
        "Chinese" => AsOne(Chalked("中文", x, 240, .95f), Friend("mei", x, Pose.Cheer, .9f, NearFeet)),
        _ => AsOne(Chalked("ABC", x, 240, .95f), Friend("jun", x, Pose.Wave, .9f, NearFeet)),
    };

    // When the bell rings, the others do as whoever was meant.
    static Node JoinsIn(string lesson, string right, float x)
    {
        // These must be the same friends as in Waiting, because this node takes the place of the
        // waiting one at the same x.
        var who = lesson switch { "music" => "rabbit", "art" => "panda", "PE" => "bear", "maths" => "owl", "Chinese" => "mei", _ => "jun" };
        // The pose follows the right lesson, not the friend's own: when art is right and music is
        // not, the rabbit paints.
        var pose = right switch { "music" => Pose.Dance, "art" => Pose.Paint, "PE" => Pose.Jump, "maths" => Pose.Count, "Chinese" => Pose.Bow, _ => Pose.Wave };
        return Friend(who, x, pose, 1.05f, NearFeet).Feels(Feeling.Happy);
    }

    public Node V4()
    {
        const string line = "Listen! Which lesson is it? Find it, and the bell will ring!";
        // Ask raises this before it reads it, so it runs from 1 to 6 there. The view's shift,
        // (turn % 3 - 1) * 150, then goes 0, 150, -150 and round again.
        var turn = 0;
        QuestionPage Ask(string said, string right, string one, string other, float zoom, Mood hour = Mood.Day)
        {
            var there = Among(right, ++turn, one, other);
            // One place for each question, in the order of the calls below; a seventh Ask would
            // run past the end and throw.
            var place = new[] { Place.Classroom, Place.SchoolYard, Place.Garden, Place.Library, Place.Park, Place.LivingRoom }[turn - 1];
            // It hangs from the ceiling, or outside from its post.
            var hangs = place is Place.SchoolYard or Place.Garden or Place.Park ? Post(305, 490, 150) : Cord("#B97B4B", 14, new(305, 560), new(305, 480));
            // Kept in a variable because Instead has to name this very node. The swinging bell
            // uses the same 305, 420 and 150, so nothing jumps when they change over. At 305 it
            // hangs halfway between the middle friend and the right one.
            var bell = Pic("🔔", 305, 420, 150);
            // ToArray makes each friend once. A lazy query would make new ones at each reading,
            // and Instead would then point at a node that is not on the page.
            var waiting = there.Select((lesson, i) => Waiting(lesson, (i - 1) * 610f)).ToArray();
            return new(said, right, View(new Backdrop(place, hour), zoom, (turn % 3 - 1) * 150, 50, [hangs, bell, .. there.Select((lesson, i) =>
            {
                // The three stand at -610, 0 and 610. The same sum is used for the waiting friends
                // and for those who join in.
                var x = (i - 1) * 610f;
                // When the right spot is found, the still bell gives way to the swinging one, the
                // lesson begins, and each of the other two friends is replaced at the same place
                // by one who joins in. Swinging is silent, as the tune is already given as
                // rightClip.
                return lesson == right
                    ? Spot(lesson, x, -70, 560, 740, waiting[i], [new Instead { of = bell }, Swinging(305, 420, 150, .1f), Works(lesson, x),
                        .. there.Index().Where(other => other.Item != right).SelectMany(other => new IPiece[] { AsOne(new Instead { of = waiting[other.Index] }, JoinsIn(other.Item, right, (other.Index - 1) * 610f)) })])
                    : Spot(lesson, x, -70, 560, 740, waiting[i]);
            })]).Bare(Furnishing.Blackboard));
        }

        // The right lesson must not come again among the other two, or two spots would count as
        // right.
        return By(new C4_L20_V4 { initStr = line, initClip = Spoken(line), rightClip = Bell }, () => AskOnPages(Place.SchoolYard, "owl",
            Ask("It's Monday. Violins and drums, please!", "music", "maths", "PE", 1.2f),
            Ask("It's Tuesday. Who wants to play football?", "PE", "Chinese", "art", 1.4f),
            Ask("It's Wednesday. Who has the yellow paint?", "art", "English", "music", 1.3f),
            Ask("It's Thursday. Let's count to a hundred!", "maths", "art", "Chinese", 1.5f, Mood.Rain),
            Ask("It's Friday. Now we speak like we do at home!", "Chinese", "PE", "music", 1.2f, Mood.Evening),
            Ask("And now we all say: hello, how are you?", "English", "art", "PE", 1.4f)));
    }

    // Everybody looks for a door. Behind the right one Fox is there already, with the wrong thing.
    public Node V5()
    {
        const string line = "Everybody likes a different lesson. Which door is it?";
        (string Lesson, Color Colour, Clip Sound, Sprite Wrong, Place Place)[] doors =
        [
            ("maths", "#8CC8FF", Spoken("One, two, three!", "owl"), "🎺", Place.Classroom),
            ("PE", "#A9DE8B", "fx:bounce", "🥁", Place.Playground),
            ("English", "#FFD08A", Spoken("A, B, C!", "jun"), "🍌", Place.Library),
            ("art", "#FFB5D0", "fx:splash", "⚽", Place.Garden),
            ("Chinese", "#FFA79B", "fx:pop", "🥄", Place.LivingRoom),
            ("music", "#C9ABF8", "tune@bell:E5:0.3 G5:0.3 C6:0.6", "🖌️", Place.Theatre),
        ];
        // Constants, so that the static Wood can use them. Doors of 360 at a distance of 415 leave
        // 55 between them.
        const float wide = 360, high = 800, y = 40;
        static Node Wood(string lesson, Color colour, float x) => AsOne(
            Box(x, y, wide, high, 30, "#B97B4B", "#8A5633"), Box(x, y - 10, wide - 50, high - 40, 18, colour, colour.Darker(.1f)),
            Pic($"{lesson} sign", x, 180, 260), Oval(x + 110, -70, 40, 40, "#FFF3C4", "#E5BE62"));
        // Counts from 0 here: the landscape reads it first, and Among raises it later in the same
        // expression. Evening falls when turn % 3 is 2, on the third and sixth pages.
        var turn = 0;
        // False sorts before true, so the right door comes last and its wide doorway lies over its
        // neighbours. The index is taken before the sorting, so each door keeps its place.
        QuestionPage Ask(string said, string right, string one, string other, Node who) =>
            new(said, right, Page(Place.Classroom, [Landscape(new(new[] { Place.Room, Place.Library, Place.Kitchen, Place.Museum, Place.LivingRoom, Place.Bedroom }[turn], turn % 3 == 2 ? Mood.Evening : Mood.Day), 1.3f + turn % 3 * .1f, turn % 2 * 300 - 150, 40),
                who, .. Among(right, ++turn, one, other).Select((lesson, i) => (lesson, i)).OrderBy(there => there.lesson == right).Select(there =>
        {
            var lesson = there.lesson;
            // The doors stand at -130, 285 and 700. First throws if a lesson has no row in the
            // table above.
            var (x, door) = (-130 + there.i * 415f, doors.First(d => d.Lesson == lesson));
            // One looks into the room, and Fox tumbles out of it.
            var inside = Math.Clamp(x, 30, 480);
            // The open doorway is 760 wide, so its middle is held between 30 and 480: doors at
            // -130, 285 and 700 open at 30, 285 and 480. Fox stands 330 further right, but not
            // beyond 690, which gives 360, 615 and 690.
            return lesson == right
                ? Spot(lesson, x, y, wide, high, Wood(lesson, door.Colour, x),
                    Box(inside, y, 760, high, 30, "#B97B4B", "#8A5633").Sounds(door.Sound, .1f),
                    Group("doorway", inside, y, 690, high - 50, new Mask { Radius = 14 },
                        Landscape(new(door.Place), .8f, 0, 60), AsOne(Works(lesson, 0)).Sized(.85f).At(-90, 30)),
                    Fox(Math.Min(inside + 330, 690), .95f, Pose.Hold, door.Wrong).Feels(Feeling.Surprised).Turned(-10).Bobs(0, 60, .1f))
                : Spot(lesson, x, y, wide, high, Wood(lesson, door.Colour, x));
        })]).Bare());
        // At -690 the friend stays clear of the doorway, which reaches no further left than 30 -
        // 380 = -350.
        static Node Stands(string who, Pose pose) => Friend(who, -690, pose, 1.25f, NearFeet).FacingRight();
        return By(new C4_L20_V5 { initStr = line, initAudio = Spoken(line) }, () => AskOnPages(Place.Classroom, "rabbit",
            Ask("Mouse likes running and football.", "PE", "maths", "music", Stands("mouse", Pose.Wave)),
            Ask("Mei likes making pictures.", "art", "English", "PE", Stands("mei", Pose.Explain)),
            Ask("Panda likes numbers. Two, four, six, eight!", "maths", "Chinese", "art", Stands("panda", Pose.Think)),
            Ask("Bear likes singing songs.", "music", "PE", "English", Stands("bear", Pose.Beckon)),
            Ask("Pip wants to talk to children in London.", "English", "maths", "Chinese", Stands("pip", Pose.Cheer)),
            Ask("Grandpa can write it from top to bottom.", "Chinese", "art", "music", Stands("grandpa", Pose.Wave))));
    }
}
