/*
 * Builds the activities of a lesson about school subjects: a story, talks, card quizzes, a row of
 * doors to choose from and a drag exercise. Most of them draw on one shared word list, and their
 * pictures such as "music lesson" are registered by name in Timetable. Each V method only
 * assembles nodes and fills a part object; the part's class then runs the activity. Ringing and
 * Bouncing are small animations that the story reuses, with times counted from a start that the
 * caller gives.
 */
namespace Kestova.Camps;

/// <summary>The bell rings, and Fox runs. He brings his football to music and his drum to PE.</summary>
public sealed class C4_L20 : Lesson
{
    /// <summary>
    /// Each note has its length after the colon. Five of 0.16 and a last one of 0.5 make 1.3, about
    /// as long as the bell swings in Ringing.
    /// </summary>
    const string Bell = "tune@bell:E6:0.16 C6:0.16 E6:0.16 C6:0.16 E6:0.16 C6:0.5";

    public override (string Title, string Emoji) Cover => ("The bell rings", "🔔");

    /// <summary>
    /// Goes with Hosts by position, one entry for each activity. The sixth, the playground with the
    /// fox, is the setting that V6 uses.
    /// </summary>
    public override Place[] Places => [Place.SchoolYard, Place.Classroom, Place.Street, Place.SchoolYard, Place.Library, Place.Playground, Place.Classroom, Place.SchoolYard];

    public override string[] Hosts => ["owl", "owl", "jun", "pip", "rabbit", "fox", "mouse", "owl"];

    /// <summary>
    /// One list serves V2, V4, V7 and V8, so a new word appears in all four. The weekdays are
    /// written again in V3, V4 and V6: if music leaves Monday, those lines must change too.
    /// </summary>
    static readonly Word[] words =
    [
        new("music", "music lesson", "We have music on Monday. La, la, la!", "We sing and play the violin. What do we have?"), new("art", "art lesson", "I like art. I can paint all day.", "We paint a big picture. What do we have?"),
        new("PE", "PE lesson", "We have PE on Tuesday. We run and jump.", "We run, jump and play football. What do we have?"), new("maths", "maths lesson", "I like maths. One and two is three!", "One and two is three. What do we have?"),
        new("Chinese", "Chinese lesson", "We read and write Chinese.", "We speak it at home, too. What do we have?"), new("English", "English lesson", "We have English on Friday. Hello!", "A, B, C! Hello! What do we have?"),
    ];

    static Node Ringing(float x, float y, float size, float at = .2f)
    {
        var bell = Figure("🔔", x, y, size).Sounds(Bell, at);
        // Turns alternate between 22 and -22, and the eighth goes to 0 so that the bell ends
        // upright. A start every .17 with a length of .16 keeps them from overlapping; from .2 the
        // last ends at 1.55. With another count, the 7 must change as well.
        for (var i = 0; i < 8; i++) bell.Turns(i == 7 ? 0 : i % 2 == 0 ? 22 : -22, at + i * .17f, .16f);
        return bell;
    }

    /// <summary>
    /// The times in each page are plain numbers and are not worked out from the speech. The
    /// football at 4.2, for example, has to fit the fox's line, so check the times when a text gets
    /// longer or shorter.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "The bell rings! Come in, please! We have music."), ("fox", "I'm late! I'm late!")],
            Page(Place.SchoolYard, Ringing(0, 290, 300), Friend("rabbit", -420).Walks(1150, 2.4f), Friend("fox", -1250, holds: "🎒").Moves(1250, Ground, 5.4f, 2.6f).Sounds("fx:whoosh", 5.6f), Friend("owl", 560, Pose.Wave))),
        ([("owl", "Take your violins and your drums!"), ("fox", "Here is my drum. Oh! It's my football!")],
            Page(Place.Classroom, Friend("owl", -700, Pose.Point), Friend("rabbit", -250, holds: "🎻"), Friend("mouse", 110, size: 1.2f, holds: "🎺"), Friend("fox", 580, holds: "🎒").Gets("⚽", 4.2f))),
        ([("rabbit", "You can't play music with a ball!"), ("fox", "Yes, I can! Boom, boom, boom!")],
            Page(Place.Classroom, Friend("rabbit", -560, Pose.Think, holds: "🎻"), Friend("fox", 420, Pose.Stand, 1.1f).Does(Pose.Cheer, 2.6f), Bouncing(60, 3.3f), Big("🎵", -190, 260, 170).Comes(3.7f), Big("🎶", 90, 330, 190).Comes(4.4f))),
        ([("bear", "Now we have PE. Fox, we need your ball!"), ("fox", "My ball? I only have my drum.")],
            Page(Place.Playground, Ringing(-60, 330, 220), Friend("bear", -520, Pose.Wave, 1.1f).Does(Pose.Point, 1.6f), Friend("fox", 1150).Walks(400, .6f).Gets("🥁", 3.4f), Friend("mouse", 760, size: 1.2f))),
        ([("bear", "Good! You play the drum, and we all run!"), ("mouse", "Left, right, left, right! I like PE with music!")],
            Page(Place.Playground, Friend("bear", -1200).Moves(1250, Ground, 1.2f, 4), Friend("mouse", -1300, size: 1.3f).Moves(700, Ground, 2.4f, 3.4f), Friend("rabbit", -1500).Moves(380, Ground, 2.8f, 3.2f), Friend("fox", 0, Pose.Hold, 1.1f, holds: "🥁").Sounds("fx:drumroll", 1.8f).Sounds("fx:drumroll", 4.4f))),
        ([("pip", "The bell rings again. It's time for lunch! What do you have, Fox?"), ("fox", "Oh no! I have a paintbrush in my lunchbox!")],
            Page(Place.SchoolYard, Ringing(0, 330, 220), Friend("pip", -480, holds: "🥪"), Friend("fox", 330, Pose.Think, 1.1f).Gets("🖌️", 5), Big("🍱", 680, -250, 200))));

    static Node Bouncing(float x, float at)
    {
        var ball = Figure("⚽", x, -270, 170);
        // A bounce goes up for .32, and down from .34 to .66, and the next begins at .7. The sound
        // starts at .64, just before the ball lands. With the story's start of 3.3, the three
        // sounds come at 3.94, 4.64 and 5.34.
        for (var i = 0; i < 3; i++) ball.Moves(x, 30, at + i * .7f, .32f).Moves(x, -270, at + .34f + i * .7f, .32f).Sounds("fx:bounce", at + .64f + i * .7f);
        return ball;
    }

    public Node V2() => TellAndAsk(words);

    public Node V3() => Dialogue(
        ("jun", "Run, Mei! We have maths now!", "maths lesson"), ("mei", "I don't like maths today. I like art.", "art lesson"),
        ("jun", "We have art on Wednesday. Where is your schoolbag?", "🎒"), ("mei", "It's under my bed.", "🛏️"),
        ("jun", "Under your bed? Why?", "❓"), ("mei", "Because it's Sunday, Jun!", "📅"),
        ("jun", "Oh! And what do we have on Sunday?", "❓"), ("mei", "We have ice cream!", "🍦"));

    public Node V4()
    {
        const string line = "Listen! Which lesson is it? Then the bell rings.";
        // The second part of each question names its answer and must be spelled like the Text of a
        // word, since the cards are made from those. Each of the six words is the answer once.
        return FindSeveral(new C4_L20_V4 { initStr = line, initClip = Spoken(line), rightClip = Bell }, [.. words.Select(w => (w.Text, w.Picture))],
            ("We have music on Monday.", "music"), ("On Tuesday we run and jump. We have PE.", "PE"), ("On Wednesday we have art. Take your colours!", "art"), ("On Thursday we count to a hundred. We have maths!", "maths"),
            ("On Friday we have Chinese.", "Chinese"), ("And then we say hello! We have English.", "English"));
    }

    // Six doors in the corridor, and everybody looks for a lesson.
    public Node V5()
    {
        const string line = "Everybody likes something. Which door is it?";
        // The three arrays belong together by index and need the same length. Nobody stands at the
        // door he wants: the bear is at maths but likes PE, and the owl is at English but likes
        // maths. Keep it so, or the picture gives the answer away.
        string[] doors = ["maths", "PE", "English", "art", "Chinese", "music"], colours = ["#8CC8FF", "#A9DE8B", "#FFD08A", "#FFB5D0", "#FFA79B", "#C9ABF8"], who = ["bear", "panda", "owl", "mei", "pip", "grandpa"];
        // Centres six doors around 0, from -740 to 740. The step of 296 leaves 24 between frames
        // that are 272 wide.
        static float X(int i) => (i - 2.5f) * 296;
        // The order is the depth: room, frame, door, handle, and then the friends in front. The
        // lesson pictures are found by name, so each door needs a matching Tile in Timetable.
        return On(Place.Paper, new C4_L20_V5 { initStr = line, initAudio = Spoken(line) }.Around(
            [
                .. MousePlaces.EmptyRoom("#E4F4EC"), .. doors.SelectMany((_, i) => new[] { Flat("frame", X(i), 195, 272, 406, "#A9704A", 26), Flat("door", X(i), 190, 244, 392, colours[i], 18), Flat("handle", X(i) + 92, 60, 30, 30, "#FFF3C4", 15) }),
                .. who.Select((friend, i) => Friend(friend, X(i), i % 2 == 0 ? Pose.Think : Pose.Stand, .5f)),
            ],
            [.. doors.Select((door, i) => (door, (Sprite)$"{door} lesson", X(i), 235f, 200f))],
            ("Bear likes running and football.", "PE"), ("Panda likes his red and yellow colours.", "art"), ("Owl likes numbers. Two, four, six, eight!", "maths"), ("Mei likes singing.", "music"), ("Pip likes A, B and C.", "English"), ("Grandpa can read it, and he likes it very much.", "Chinese")));
    }

    // Four lessons, and this time Fox brings the right thing to each of them.
    public Node V6()
    {
        (string Thing, Sprite Picture, string Lesson, string Asked, string Reply, Sprite[] Then)[] days =
        [
            ("drum", "🥁", "music lesson", "It's Monday, and we have music. What do I need?", "Boom, boom, boom! Now that's music!", ["🎵", "🎶", "🎵"]), ("ball", "⚽", "PE lesson", "It's Tuesday. We have PE! What do I need?", "I have the ball! Who wants to play?", ["🥅", "👟", "🏆"]),
            ("paintbrush", "🖌️", "art lesson", "On Wednesday we have art. What do I need?", "I can paint a rainbow! I like art.", ["🌈", "🖼️", "🌻"]), ("ruler", "📏", "maths lesson", "It's Thursday, and we have maths. How long is my tail?", "My tail is very long! I like maths.", ["📐", "🔢", "✏️"]),
        ];
        var types = Enum.GetValues<Item.ItemType>();
        var part = new C4_L20_V6 { introSectionCount = 1, answerTypeList = [.. days.Select((_, i) => types[i + 1])], r_strs = [.. days.Select(d => d.Reply)] };
        // Reads r_strs from the part, so the part must have been filled before; this keeps each
        // clip at the index of its text.
        part.r_clips = Spoken(part.r_strs, "fox");
        // Two opening lines come before the questions. C4_L20_V6 takes introSectionCount + 1, here
        // 2, off the section number to find the reply, so another opening line means raising that
        // count too.
        Tell(part, [("fox", "A football in music, and a drum in PE! I'm so silly."), ("fox", "This week I want to do it right. Can you help me?"), .. days.Select(d => ("fox", d.Asked))]);
        part.cards = [.. days.Select((d, i) => DragCard(d.Thing, 230, 230, d.Picture).Add(new Item { itemType = types[i + 1] }))];
        // In another order than the days.
        int[] order = [2, 0, 3, 1];
        // Only the position is mixed; the array stays in the order of the days. The drum gets (2 -
        // 1.5) * 270 + 130 = 265 and the ball -275, so from the left stand ball, ruler, drum and
        // paintbrush. order must hold each place once, or two cards lie on each other.
        part.itemTranforms = [.. part.cards.Select((c, i) => Home(c.Node, (order[i] - 1.5f) * 270 + 130, -225))];
        // Lesson serves both as the group's name and as the picture's. The three things in "then"
        // stand in a zigzag: x is -60, 130, -60 and y is 170, 0, -170.
        part.target_objs = [.. days.Select((d, i) => Later(Group(d.Lesson, 0, 0, 0, 0, Big(d.Lesson, -160, 210, 380),
            Gap("place", 250, 250).At(230, 190).Add(new Slot { acceptedItemType = types[i + 1] }).Node,
            Later("then", Group("", 620, 190, 0, 0, d.Then.Select((thing, n) => Figure(thing, n % 2 * 190 - 60, 170 - n * 170, 170, new Springy())))))))];
        // The first page shows the mix-up, with the ball beside music and the drum beside PE. On
        // the second, the things start where the bag stands and are listed before it, so they are
        // hidden until they fly out one by one, from 1 to 2.2.
        return On(Place.Playground, Scene(part,
            Page(Place.SchoolYard, Friend("fox", 0, Pose.Think, 1.2f), Big("music lesson", -560, 150, 330), Big("⚽", -560, -220, 190), Big("PE lesson", 560, 150, 330), Big("🥁", 560, -220, 210)),
            Page(Place.SchoolYard, [Friend("fox", -500, Pose.Cheer, 1.2f), .. days.Select((d, i) => Figure(d.Picture, 60, -130, 170).Moves(-120 + i * 260, 250 - i % 2 * 90, 1 + i * .4f, .6f)), Big("🎒", 60, -130, 430)]),
            Later(Group("excercise", 0, 0, World.Width, World.Height, [Friend("fox", -680, Pose.Point), .. part.target_objs, .. part.itemTranforms]))));
    }

    public Node V7() => ReadTheCard(words);

    public Node V8()
    {
        const string line = "The last bell of the day! What do you know?";
        // Bell and football are not in words, so they are added here to give their questions a
        // card. Ten questions meet eight cards, and art and maths are asked twice.
        return Closing(FindSeveral(new C4_L20_V8 { initStr = line, initClip = Spoken(line) }, [.. words.Select(w => (w.Text, w.Picture)), ("bell", "🔔"), ("football", "⚽")],
            ("We sing and play the violin. What do we have?", "music"), ("Take your colours, please! What do we have?", "art"), ("Three and four is seven. What do we have?", "maths"), ("It rings, and then Fox runs. What is it?", "bell"), ("We run, jump and climb. What do we have?", "PE"),
            ("Hello! How are you? What do we have?", "English"), ("Fox brings it to music. It's round, and you can kick it!", "football"), ("We speak it at home, and at school we write it. What is it?", "Chinese"), ("I want to paint a rainbow. Which lesson do I like?", "art"), ("How much is ten and two? Which lesson is it?", "maths")));
    }
}
