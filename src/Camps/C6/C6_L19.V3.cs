/*
 * Builds the scene in which Mei, Jun and their cousin call for somebody because of the cat. V3
 * keeps one table with everything about a question: who calls, the words, the place, the trouble,
 * the page with the solution and the three helpers to choose from. Three sets the helpers side by
 * side, and Choices turns them round, from a list for each question into one answer for each job
 * that changes its place and look. V3 then joins both with the callers in C6_L19_V3, which counts
 * on the order of the questions.
 */
using static Kestova.Camps.Helpers;

namespace Kestova.Camps;

/// <summary>Wherever the cat goes today, something large goes wrong. Whoever is called puts it right, and a little more than that.</summary>
public sealed partial class C6_L19
{
    /// <summary>Answers that are busy with something else each time: who or what, where its feet are, and how it looks there.</summary>
    static Node Choices(float width, float height, params IReadOnlyList<(string Name, float X, float Y, Node Does)[]> rounds) => Named("back", AsOne(
        rounds.SelectMany(round => round.Select(one => one.Name)).Distinct().Select(name =>
        {
            (string Name, float X, float Y, Node? Does)[] times = [.. rounds.Select(round => Array.Find(round, one => one.Name == name))];
            // A job that isn't on offer in a question is still kept in the list, with an empty
            // node and null for its place, so that every list is as long as the number of
            // questions and the index fits. The second question has no lifeguard: Array.Find
            // returns a default tuple, Does is null, and his second entry is AsOne() and null. Y
            // says where the feet are, but the node is placed by its middle, so half the height is
            // added. Two helpers with the same job in one question would lose the second.
            return Playing(name, 0, 0, width, height, WithEachQuestion(times.Select(t => t.Does ?? AsOne())))
                .With(new MovesWithQuestions { At = [.. times.Select(t => t.Does is null ? default(Vector2?) : new(t.X, t.Y + height / 2))] });
        })));

    /// <summary>
    /// The height of an answer, used twice and to be changed only here. Three draws each helper
    /// with the feet at -320 in the answer, and Choices lifts the answer by 320 above Ground, so
    /// the feet stand on the ground. The middles are 350 apart around 380 or -380: at the right
    /// that makes 30, 380 and 730, at the left -730, -380 and -30.
    /// </summary>
    const float Tall = 640;

    /// <summary>Side by side at the left (-1) or at the right (1); whoever calls stands at the other side.</summary>
    static (string, float, float, Node)[] Three(int side, params IReadOnlyList<(string Job, Pose Does)> helpers) =>
        [.. helpers.Select((one, i) => (one.Job, side * 380 + (i - 1) * 350f, Ground, Helper(Of(one.Job), 0, one.Does, .87f, -Tall / 2)))];

    /// <summary>Mei and the cat sit in a bath.</summary>
    static Node Afloat(float x, float y, float size, Feeling feels) => AsOne(
        // Its feet are under water.
        Group("bath", 0, -85, 900, 570, new Mask(), Pic("🛁", 0, -35, 800)),
        Friend("mei", -130, Pose.Cheer, .95f, -110).InAHole().Feels(feels),
        Friend(Cat, 150, Pose.Cheer, .9f, -110).InAHole().Feels(feels)).Sized(size).At(x, y);

    /// <summary>
    /// The twelve questions must stay in blocks of four, first Mei, then Jun, then the cousin,
    /// because the Speakers of C6_L19_V3 begin at 0, 4 and 8. A question put in between shifts
    /// these borders. The answer has to be one of the three jobs in Near, or nobody there can be
    /// right. The list "about" goes by the same index and needs an entry for each question. Free
    /// looks at the middle helper only: with Three(1, …) he is at 380, so the caller goes to -480,
    /// and the other way round.
    /// </summary>
    public Node V3()
    {
        // Whoever calls stands where nobody else is.
        static float Free((string, float X, float, Node)[] near) => near[1].X > 0 ? -480 : 480;
        // Who or what it is about, and nothing that belongs to one of the helpers.
        (Sprite, float)[] about = [("🛁", 240), (Doing(Cat, Pose.Beg), 290), (Doing(Cat, Pose.Shout), 290), ("🛸", 260), (Doing(Cat, Pose.Drive), 280), (Doing(Cat, Pose.Sit), 370), ("🐪", 240), (Doing(Cat, Pose.Head), 290), ("🐉", 240), ("👑", 220), ("🏰", 230), (Doing(Cat, Pose.Cry), 290)];
        // The bubbles are placed by multiplying the caller's X, so they always lead outwards, away
        // from the helpers, and turn round with the side. For 480 they are at about 667, 696 and
        // 787, for -480 at the same distances to the left. They grow from 34 to 56 to 320 on the
        // way up, and the picture has the same middle as the largest.
        static Node Thought(float x, (Sprite Who, float Size) of) => AsOne(
            Oval(x * 1.39f, -20, 34, 32, Color.White), Oval(x * 1.45f, 40, 56, 50, Color.White), Oval(x * 1.64f, 210, 320, 300, Color.White), Pic(of.Who, x * 1.64f, 210, of.Size)).Floating();
        // Used twice in one question, so that it is plainly the same castle: 880 wide while the
        // sea is in it, then 420 wide above the lifeguard who carries it away.
        static Node Sandcastle(float x, float y, float size) => Pic(Dyed("🏰", "#E9C77E"), x, y, size).Floating();

        (string Who, string Line, string Answer, string Reply, Node Place, Node Trouble, Node Page, (string, float, float, Node)[] Near)[] asked =
        [
            ("mei", "Our bath is in the sea! Lifeguard, help!", "lifeguard", "He's swimming, and we're sailing home!",
                Landscape(Place.Sea, 1.2f, 0, 60),
                AsOne(Pic("🌊", -760, 190, 560), Afloat(-430, 110, .95f, Feeling.Scared).Bobs(0, 40, .3f, .8f), Near("swell", -430, -170, 1150)),
                View(Place.Sea, Mood.Evening, 1.3f, 0, 40,
                    Cord("#E0A04A", 16, new(-330, -40), new(160, -150)), Afloat(-560, 60, .85f, Feeling.Happy), Near("swell", -560, -190, 1000), Helper(Swims, 380, Pose.Swim, 1.4f, -330).FacingRight()),
                Three(1, ("gardener", Pose.Dig), ("singer", Pose.Hold), ("lifeguard", Pose.Hold))),
            ("mei", "We can't get out of the flowers! Gardener, help!", "gardener", "Snip, snip! Now there are two cats.",
                Landscape(Place.Garden, 1.2f),
                AsOne([
                    .. SideBySide(3, 300).Select((x, i) => Pic("🌻", x, 90 + i % 2 * 70, 640)),
                    Friend("mei", -160, Pose.Cheer, 1, -240).Feels(Feeling.Scared), Friend(Cat, 170, Pose.Cheer, 1, -240).Feels(Feeling.Scared),
                    .. SideBySide(4, 210).Select(x => Pic("🌹", x, -190, 440)),
                ]),
                View(Place.Garden, 1.3f, 0, 60,
                    [Pic(Dyed("🐈", "#4FB556"), 130, -60, 800), .. new[] { (120, -60), (270, -110), (-60, 230) }.Select(at => Pic("🌸", at.Item1, at.Item2, 110)), Helper(Plants, -600, Pose.Hold, 1, holds: "✂️"), Friend(Cat, 670, Pose.Stand, 1.05f).Feels(Feeling.Surprised).Looks(-8)]),
                Three(-1, ("reporter", Pose.Phone), ("gardener", Pose.Hold), ("scientist", Pose.Hold))),
            ("mei", "Stop, Cat! We need the singer!", "singer", "That's a song! And the cat is playing the piano.",
                Landscape(Place.Theatre, 1.1f),
                AsOne(Glow(520, 40, 1100), Friend(Cat, 600, Pose.Shout, 1.35f), Friend("mei", 190, Pose.Ears, .9f).Feels(Feeling.Sad)),
                View(Place.Theatre, Mood.Evening, 1.3f, 0, 60,
                    [Helper(Sings, -420, Pose.Sing, 1.25f), Friend(Cat, 360, Pose.PlayThePiano, 1.2f), .. SideBySide(5, 380).Select((x, i) => Pic("🌹", x, 620, 170).Moves(x, -420 + i % 2 * 40, .2f + i * .15f, .9f).Turns(200, .2f))]),
                Three(-1, ("singer", Pose.Hold), ("scientist", Pose.Read), ("lifeguard", Pose.Hold))),
            ("mei", "The cat is flying away! Scientist, help!", "scientist", "She says, \"Beep!\" Down they come!",
                Landscape(new(Place.Hills, Mood.Night)),
                AsOne(Pic("🛸", -480, 290, 760).Shining(), Friend(Cat, -480, Pose.Fly, .95f, -330).Feels(Feeling.Scared).Moves(-480, -290, .3f, 3)),
                View(Place.Hills, Mood.Night, 1.2f, 0, 40,
                    Pic("🛸", 210, 170, 1100).Shining(), Helper(Knows, -640, Pose.Wave, 1.15f), Friend("👽", -200, Pose.Dance, .95f), Friend(Cat, 220, Pose.Dance, 1), Friend("👽", 640, Pose.Dance, .95f)),
                Three(1, ("gardener", Pose.Hold), ("scientist", Pose.Hold), ("lifeguard", Pose.Hold))),
            ("jun", "The cat is driving our car! Reporter, look!", "reporter", "Now the cat is on page one!",
                Landscape(Place.Street, 1.2f),
                AsOne(Friend(Cat, 570, Pose.Drive, 1.4f).Feels(Feeling.Happy).Moves(530, Ground, .2f, 2)),
                View(Place.Street, 1.4f, 100, 40, Newspaper("MEOW!", Doing(Cat, Pose.Drive), 300, 0, 760), Helper(Writes, -520, Pose.Write, 1.2f)),
                Three(-1, ("singer", Pose.Clap), ("gardener", Pose.Hold), ("reporter", Pose.Hold))),
            ("jun", "The cat is too big! Scientist, help!", "scientist", "One green drop! Oh, now it's too small.",
                Landscape(new(Place.Street, Mood.Evening), .98f),
                AsOne(Friend(Cat, -470, Pose.Sit, 1.75f, -460).Feels(Feeling.Surprised), Friend("jun", -470, Pose.Cheer, .5f, -190).Feels(Feeling.Scared).Floating()),
                View(Place.Laboratory, 1.4f, 0, 60,
                    Helper(Knows, -560, Pose.Shrug, 1.2f).Feels(Feeling.Surprised), Table(60, -345, 560, 260), Friend(Cat, 60, Pose.Cheer, .4f, -80).Feels(Feeling.Surprised).Floating(), Friend("mouse", 620, Pose.Laugh, 1.5f)),
                Three(1, ("scientist", Pose.Hold), ("reporter", Pose.Hold), ("gardener", Pose.Hold))),
            ("jun", "Our garden is a desert! Gardener, help!", "gardener", "One can of water, and it's a jungle!",
                Landscape(Place.Desert),
                AsOne(Pic("bare tree", 0, 90, 940), Friend("jun", -220, Pose.SitOnTheGround, 1).Feels(Feeling.Tired), Friend(Cat, 230, Pose.Shelter, 1).Feels(Feeling.Tired)),
                View(Place.Jungle, 1.2f, 0, 40,
                    Helper(Plants, -560, Pose.Water, 1.05f), Friend("🐒", 40, Pose.Cheer, 1.1f), Friend(Cat, 420, Pose.Cheer, 1.1f).Feels(Feeling.Surprised), Pic("🦜", 720, 180, 340), Near("bush", 800, -430, 700)),
                Three(-1, ("scientist", Pose.Think), ("lifeguard", Pose.Hold), ("gardener", Pose.Hold))),
            ("jun", "There's a whale in my pool! Lifeguard, help!", "lifeguard", "He's riding it home. Goodbye, whale!",
                Landscape(new(Place.Garden, Mood.Evening)),
                AsOne(Oval(440, -290, 1000, 200, "#F2F8FF", "#B9CBE6"), Oval(440, -275, 920, 150, "#7CCBF7", "#3F9FE8"), Friend(Cat, 370, Pose.Sit, .7f, 60).Feels(Feeling.Scared).Floating(), Pic("🐋", 480, -60, 820)),
                View(Place.Sea, Mood.Evening, 1.3f, 0, 40,
                    AsOne(Helper(Swims, 0, Pose.Sit, .95f, -90).Floating(), Pic("🐋", 0, -200, 1000)).Moves(-120, 0, .2f, 2), Near("swell", 0, -430, 1500)),
                Three(-1, ("scientist", Pose.Think), ("lifeguard", Pose.Hold), ("singer", Pose.Hold))),
            (Cousin, "My dragon can't sleep. Singer, help!", "singer", "Shh! Good night, dragon.",
                Landscape(new(Place.Bedroom, Mood.Night), 1.2f),
                AsOne(Friend("🐉", -40, Pose.Cheer, 1.6f), Friend(Cousin, 320, Pose.Ears, .8f, -380).Feels(Feeling.Tired)),
                View(Place.Bedroom, Mood.Night, 1.3f, 0, 60,
                    Helper(Sings, -580, Pose.Hush, 1.2f), Friend("🐉", 320, Pose.Sleep, 1.7f), Friend(Cousin, 760, Pose.Hush, .9f), Pic("💤", 560, 260, 260)),
                Three(1, ("lifeguard", Pose.Shrug), ("reporter", Pose.Phone), ("singer", Pose.Hold))),
            (Cousin, "The cat is our new king! Reporter, ask him!", "reporter", "She's asking. The king wants fish!",
                Landscape(Place.Castle),
                AsOne(Pic("throne", -470, 20, 920), Friend(Cat, -470, Pose.Sit, 1.1f, -250, wears: "king's crown").Feels(Feeling.Proud)),
                View(Place.Castle, 1.3f, 0, 40,
                    [Helper(Writes, -560, Pose.Hold, 1.2f).FacingRight(), .. Enumerable.Range(0, 3).SelectMany(row => SideBySide(5 - row, 190).Select((x, i) => Pic("🐟", 330 + x, -310 + row * 95, 250).Turned(i * 47 % 40 - 20))), Friend(Cat, 330, Pose.Sit, .8f, -150, wears: "king's crown").Feels(Feeling.Yummy).Floating()]),
                Three(1, ("reporter", Pose.Hold), ("lifeguard", Pose.Hold), ("gardener", Pose.Hold))),
            (Cousin, "The sea is in our castle! Lifeguard, help!", "lifeguard", "He's so strong! He's carrying all of it.",
                Landscape(Place.Beach),
                AsOne(Sandcastle(0, 10, 880), Friend(Cat, 230, Pose.Cheer, .85f, -300).Feels(Feeling.Scared), Friend(Cousin, -230, Pose.Cheer, .85f, -300).Feels(Feeling.Scared), Near("swell", 0, -310, 1100)),
                View(Place.Beach, Mood.Evening, 1.2f, 0, 40,
                    Helper(Swims, 0, Pose.Cheer, .72f), Sandcastle(0, 285, 420), Friend(Cousin, -470, Pose.Cheer, .6f), Friend(Cat, 470, Pose.Clap, .7f)),
                Three(-1, ("singer", Pose.Clap), ("lifeguard", Pose.Hold), ("scientist", Pose.Hold))),
            (Cousin, "My tree is too small! Gardener, help!", "gardener", "Oh! Now it's too big for the cat.",
                Landscape(new(Place.Hills, Mood.Evening), 1.2f),
                AsOne(Oval(480, -320, 420, 110, "#7A5236", "#5A3A22"), Pic("🌱", 480, -200, 300), Friend(Cousin, 210, Pose.Shrug, .95f).Feels(Feeling.Sad), Friend(Cat, 770, Pose.Point, 1.05f)),
                Crowd(Mood.Evening, 1, Friend(Cat, 120, Pose.Sit, .9f, Feet(120, .9f, 1)).Feels(Feeling.Scared), Friend(Cousin, -560, Pose.Wave, .42f, -190).Meant()),
                Three(-1, ("gardener", Pose.Hold), ("reporter", Pose.Phone), ("scientist", Pose.Hold))),
        ];
        // Behind the callers there is only a meadow, which varies so that the questions differ:
        // every third is in the evening, and the shift goes through -130, -40, 50 and 140. The
        // line for a wrong choice is made from the answer, as in "No! We need the singer." In the
        // last node of each question the page with the solution comes first and the place with the
        // trouble after it. Only that second part has Leaves, so the trouble goes and the solution
        // stays.
        var scene = new C6_L19_V3().Of(Place.Sea,
            [WithEachQuestion(asked.Select((_, i) => Landscape(new(Place.Meadow, i % 3 == 2 ? Mood.Evening : Mood.Day), 1.1f, i % 4 * 90 - 130))), Choices(320, Tall, [.. asked.Select(a => a.Near)])],
            // The place would tell who is wanted, so one sees what is wrong only when help is coming.
            [.. asked.Select((a, i) => (a.Who, a.Line, a.Answer, a.Reply, $"No! We need the {a.Answer}.", AsOne(Friend(a.Who, Free(a.Near), Pose.Wave, 1.15f).Feels(Feeling.Worried), Thought(Free(a.Near), about[i])), AsOne(a.Page, AsOne(a.Place, a.Trouble).Leaves(1.5f))))]);
        // Whoever asks is in the middle of it.
        foreach (var name in new[] { "me", "brother", "niece" }) scene[name].At(0, -3000);
        // The three are moved far below the picture and not taken out, because C6_L19_V3 names
        // them as its speakers. The callers one sees are the Friends made for each question above,
        // who can change sides with the helpers.
        return scene;
    }
}
