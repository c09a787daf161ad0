/*
 * Builds the poster game for the five entries of Words. V2 makes the part first, gives it all the
 * spoken lines, then builds five large pages and five posters, and last puts both into one scene
 * on the street. Lines, answers, pages and posters are tied only by their place in a list, so a
 * new word needs a change in several of them.
 */
namespace Kestova.Camps;

// What is written on the posters.
public sealed partial class C4_L21
{
    // Each poster is seen large first. Then all hang on a fence.
    public Node V2()
    {
        const string guide = "So many posters! Now touch the right one.";
        // Indexes into Words, used for the answers and again for the questions, so that both stay
        // in step. 3 comes first: the first question is "He can walk on his hands!" and its answer
        // "acrobat".
        int[] order = [3, 0, 4, 2, 1];
        // introSectionCount is 4 for five pages, one less than their number.
        var part = new C4_L21_V2
        {
            clickStr = guide,
            clickClip = Spoken(guide),
            introSectionCount = Words.Length - 1,
            isButtonGroup = true,
            answerList = [.. order.Select(i => Words[i].Text)],
            rightAudio = "fx:right",
        };
        Tell(part, [.. Words.Select(w => w.Sentence), .. order.Select(i => Words[i].Question)]);
        Node[] pages =
        [
            View(Place.Park, Mood.Night, 1.2f, 100, 40,
                Pic("soft light", 200, 0, 1700), Pic(Circus, 200, 60, 1040),
                Friend("panda", -520, Pose.Walk, 1.1f, -430), Friend("duck", -820, Pose.Walk, .9f, -430)),
            View(Place.Circus, Mood.Night, 1.3f, -100, Cord("#B97B4B", 16, new(-570, 560), new(-570, 310)), Clock(3, 0, -570, 120, 420), Spotlight(280, 1100), Clown(300, Pose.Bow, 1.45f, -430)),
            View(Place.Circus, Mood.Evening, 1.6f, 200, Spotlight(0, 1300, "#FFC2E0"), Clown(0, Pose.Juggle, 1.25f, -470)),
            View(Place.Hills, Mood.Evening, 1.4f, -200, 60, Pic(Circus, -560, 20, 440), Acrobat(230, -430, 780), Friend("🐦", 205, Pose.Sit, .5f, 325).Comes(.6f)),
            View(Place.Street, 1.3f, 0, 50, Hat(260, Feet, 1.15f), Friend("mei", -430, Pose.PointUp, 1.05f, Feet).Feels(Feeling.Surprised)),
        ];
        Node[] posters = [.. Words.Select((w, i) =>
        {
            // One colour for each word. A sixth word would run past the end and throw.
            Color[] paper = ["#8FD9FF", "#FFB3C7", "#FFE27A", "#B9F0A8", "#FFC08A"];
            // The name is the word's own text, the same that stands in answerList.
            return Group(w.Text, i * 300 - 600, 0, 570, 660,
                new Shape { Color = "#FFFBEF", Radius = 20, Shadow = 10 },
                Box(0, 60, 530, 500, 16, paper[i], paper[i].Lighter(.4f)),
                Pic(w.Picture, 0, 60, 480),
                Text(w.Text, 92, 0, -258, 540, 110, weight: 800),
                // Whoever is on it steps out.
                RightMark(570, 660).With(AsOne(StepsOut(i)).At(0, 60)),
                WrongSign(190)).Calls(part.buttonCallBack);
        })];
        // The cases follow the order of Words, not that of the questions. The last takes index 4,
        // the top hat, and any other.
        static Node StepsOut(int i) => i switch
        {
            0 => AsOne(Friend("🐘", 0, Pose.Cheer, 1.05f, -255), Pic(Circus, 0, 325, 320)),
            1 => AsOne(Clown(70, Pose.Bow, .85f, -250), Pic("🎶", 210, 250, 190)),
            2 => Clown(0, Pose.Juggle, .9f, -250),
            3 => Pic(TheAcrobat, 0, 40, 580).Turns(360, .1f, .7f),
            _ => Hat(0, -260, .85f).Bobs(0, 130, .1f).Bobs(0, 130, .8f),
        };
        return On(Place.Street, Scene(part, Group("places", 0, 0, World.Width, World.Height,
        [
            .. pages.Select((page, i) =>
            {
                page.Name = "right";
                return Group("page", 0, 0, World.Width, World.Height, i == 0 ? page : Later(page));
            }),
            Later(Group("posters", 0, 0, World.Width, World.Height,
            [
                // They hang on the tent.
                .. SideBySide(10, 200).Select((x, i) => Box(x, 0, 202, 1100, 0, i % 2 == 0 ? "#F2647A" : "#FFF3DC", i % 2 == 0 ? "#B8325C" : "#E5B9B0")),
                Near("fairy lights", -480, 420, 960), Near("fairy lights", 480, 420, 960),
                AsOne(new ThreeStars { Y = 10 }), .. posters,
            ])),
        ])));
    }
}
