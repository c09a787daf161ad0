/*
 * Builds a game of ten questions in which five people each miss two things, and the player finds
 * out who has them. V8 keeps each question as one row of `asked`; the problems, backdrops, choices
 * and answer pages are all projected from that array, so they stay in step by index. The row
 * number also fixes the speaker, since two neighbouring rows belong to each name in `people`.
 * Needs stands apart from this: it maps a job to the picture of its tool, and V5 draws its choices
 * with it.
 */
using static Kestova.Camps.Helpers;

namespace Kestova.Camps;

/// <summary>Robot tries all the jobs; and in the evening everybody has something that belongs to somebody else.</summary>
public sealed partial class C6_L19
{
    /// <summary>
    /// V5 also asks for "vet", which has no arm of its own and takes the last one. So does a
    /// misspelt or new job: it gets 🩺 and no error.
    /// </summary>
    static Sprite Needs(string job) => job switch { "lifeguard" => "🛟", "singer" => "🎤", "scientist" => "🧪", "reporter" => "📷", "gardener" => "watering-can", _ => "🩺" };

    // Who misses something stands near, and says who has it: nobody shows it.
    public Node V8()
    {
        // The tuple carries the place on the stage, so the figure itself is drawn at x 0 with its
        // feet on the lower edge of its box, half of Tall below the middle.
        static (string, float, float, Node) Stands(string job, float x) => (job, x, Ground, Helper(Of(job), 0, job switch { "reporter" => Pose.Phone, "singer" => Pose.Sing, _ => Pose.Hold }, .82f, -Tall / 2));

        // Rows 0 and 1 of `asked` belong to the first name, rows 2 and 3 to the second, and so on.
        // Who changes this order must move the rows in pairs, and keep the speaker out of his own
        // Near.
        string[] people = ["lifeguard", "singer", "scientist", "reporter", "gardener"];
        // The second and the fourth stand at the right, below the counter.
        static float Side(int speaker) => speaker % 2 == 0 ? -1 : 1;
        (string Line, string Answer, Backdrop Place, string Near, Node Page)[] asked =
        [
            ("Oh no! The singer has my lifebelt!", "singer", new(Place.Beach), "gardener singer reporter scientist",
                View(Place.Theatre, 1.3f, 0, 60, Friend(Cat, -640, Pose.Dance, 1), Helper(Sings, -60, Pose.Dance, 1.2f), Friend("mouse", 640, Pose.Dance, 1), AsOne(new[] { (-640, -140, 330), (-60, -110, 460), (640, -180, 330) }.Select((at, i) => Pic("🛟", at.Item1, at.Item2, at.Item3).Wobbles(12, i * .2f))))),
            ("She goes boom, and now she has my towel!", "scientist", new(Place.Sea, Mood.Evening), "scientist singer gardener reporter",
                View(Place.Hills, 1, 0, 0, AsOne(Pic("towel", -290, -70, 560).Turned(70), Helper(Knows, -60, Pose.Fly, 1.15f, -330)).Moves(-80, 40, .1f, 2), Pic("🐦", 650, 130, 220))),
            ("Oh no! The gardener has my microphone!", "gardener", new(Place.Theatre), "reporter lifeguard gardener scientist",
                View(Place.Garden, 1.3f, 0, 60, [Helper(Plants, -600, Pose.Water, 1), .. SideBySide(4, 270).SelectMany((x, i) => new[] { Pic("🌱", 370 + x, -290, 260), Pic("🎤", 370 + x, -60 + i % 2 * 50, 330).Turned(45).Comes(.1f + i * .2f) })])),
            ("She always asks why, and now she has my piano!", "reporter", new(Place.Street, Mood.Night), "scientist reporter gardener lifeguard",
                View(Place.Street, Mood.Night, 1.3f, 0, 60, Helper(Writes, -330, Pose.PlayThePiano, 1.15f), Friend(Cat, 230, Pose.Dance, 1), Friend("black cat", 650, Pose.Cheer, 1.2f))),
            ("Oh no! The lifeguard has my telescope!", "lifeguard", new(Place.Hills, Mood.Night), "lifeguard gardener singer reporter",
                View(Place.Sea, 1.3f, 0, 60, Pic("🐙", -430, 60, 860).Bobs(0, 40, .2f), Near("swell", -430, -300, 1200), Helper(Swims, 640, Pose.UseATelescope, 1.05f))),
            ("He waters the flowers, and now he has my green drink!", "gardener", new(Place.Laboratory), "singer reporter gardener lifeguard",
                View(Place.Garden, Mood.Evening, 1.2f, 0, 40, Pic("🥕", 260, 20, 1050), Helper(Plants, -600, Pose.Hold, 1, holds: "🧪").Feels(Feeling.Surprised), Friend("rabbit", 790, Pose.Cheer, .8f))),
            ("Oh no! The singer has my camera!", "singer", new(Place.Street), "singer scientist lifeguard gardener",
                View(new Backdrop(Place.Museum), 1.3f, 0, 60, [Flat("wall", 0, 130, 1980, 860, "#A9D3D6", 0), .. new[] { Pose.Sing, Pose.Laugh, Pose.Dance }.Select((pose, i) => AsOne(Box(0, 0, 580, 350, 20, "#E5B64B"), Photo(Page(Place.Party, Helper(Sings, 0, pose, 1.3f, -480)), 0, 0, 530)).At(-90 + i * 375, i == 1 ? -205 : 145)), Helper(Sings, -640, Pose.Hold, 1.15f, holds: "📷")])),
            ("He swims all day, and now he has my newspaper!", "lifeguard", new(Place.Park), "gardener scientist lifeguard singer",
                View(Place.Sea, Mood.Evening, 1.3f, 0, 40,
                    AsOne(Helper(Swims, -60, Pose.Cheer, 1, -190).InAHole(), Cut("M -560 -60 L -240 60 L 240 60 L 560 -60 L 340 330 L -340 330 Z", 16, "#FFFFFF", "#E6E0D0"), Text("THE DAILY PIP", 76, 0, -140, 640, weight: 800)).Bobs(0, 30, .2f, .8f), Near("swell", 0, -320, 1400))),
            ("Oh no! The scientist has my sunflower!", "scientist", new(Place.Garden), "lifeguard scientist singer reporter",
                View(Place.Hills, Mood.Night, 1.2f, 0, 40, AsOne(Pic("🔥", -200, -330, 420).Turned(180).Shining(), Pic("🌻", -200, 60, 700)).Moves(0, 90, .1f, 2), Helper(Knows, 600, Pose.PointUp, 1.1f))),
            ("And the reporter has my watering can!", "reporter", new(Place.Park, Mood.Evening), "reporter lifeguard scientist singer",
                View(Place.Park, Mood.Evening, 1.3f, 0, 60, Helper(Writes, -560, Pose.Hold, 1.2f, holds: "watering-can"), Friend("grandma", 60, Pose.Drink, 1.1f, holds: "tea"), Friend(Cat, 520, Pose.Drink, 1.1f, holds: "tea"))),
        ];
        // Whole-number division picks the voice: row 5 gives 5 / 2 = 2, the scientist. The answer
        // is the job name, the same string that Stands puts first in its tuple.
        var part = new C6_L19_V8 { problems = [.. asked.Select((a, i) => new Question { _questionText = a.Line, _questionAudio = Spoken(a.Line, Of(people[i / 2])), _answer = a.Answer })] };
        // Near lists the answer too, but it is filtered out here and Among gets it separately, so
        // its place in Near has no effect. The four stand across from the speaker: for row 0 at
        // -190, 110, 410 and 710, for row 2 at -710 to 190. Steps of 300 leave 10 between boxes
        // 290 wide.
        var back = Choices(290, Tall, [.. asked.Select((a, i) => Among(a.Answer, i, [.. a.Near.Split(' ').Where(job => job != a.Answer)]).Select((job, at) => Stands(job, -Side(i / 2) * 260 + (at - 1.5f) * 300)).ToArray())]);
        // The backdrops and the answer pages go in by question, ten of each, but the speakers by
        // person, only five.
        var scene = Scene(part,
            WithEachQuestion(asked.Select(a => Landscape(a.Place, 1.15f, 0, 30))),
            back,
            Named("Speaker", AsOne(people.Select((who, i) => Later(Named(who, AsOne(Helper(Of(who), Side(i) * 670, Pose.Shoulders, 1.6f, Side(i) < 0 ? -640 : -770).Feels(Feeling.Worried))))))),
            HappensNow(back.Children, asked.Select(a => a.Page)));
        // The cat is back in the tree with her first words from V1, now at night. Crowd and Feet
        // both get 1 here, or she would not sit on the bough as it is drawn.
        return WithCounter(On(Place.Street, scene), part, Grows.Tree)
            .Ends("mei", "What a big tree! But where is the cat?")
            .Farewell(
                ([(Cat, "Meow! Who can help me?")], Crowd(Mood.Night, 1, Friend(Cat, 120, Pose.Sit, .82f, Feet(120, .82f, 1)).Feels(Feeling.Scared))),
                ([(Cat, "You can! Thank you!")], View(Place.Park, Mood.Night, 1.7f, 0, 80, Friend(Cat, 0, Pose.Point, 1.9f, -800).Feels(Feeling.Happy), Pic("❤️", 560, 160, 300).Comes(.4f))));
    }
}
