/*
 * Builds a lesson part in which the learner finds a verb's present and past on a machine with two
 * doors, one for today and one for yesterday. A table of rows supplies the words, the small
 * pictures on their panels and the large picture shown after the answer. Panels are made first,
 * then gathered into doors, and the doors are then named in the answer pictures that take their
 * place, so that order has to stay. Rows, cards, panels and answers are matched by position alone.
 */
namespace Kestova.Camps;

// The machine shows what it has seen, and today's words turn into yesterday's.
public sealed partial class C8_L10
{
    /// <summary>
    /// Today and Yesterday are drawn small on the word panels, while Then fills the stage after the
    /// answer. The question itself shows neither: its picture is a waiting friend from seen, so the
    /// help lies in the spoken line and on the panels.
    /// </summary>
    public Node V8()
    {
        // The waiting friends stand at near, clear of the machine, whose body is 1110 wide around
        // 400 and so begins at -155. The answer pictures are placed from x and reach into that
        // space, which is why they need the doors gone.
        const float near = -600, x = -170;
        // Today somebody is in the middle of it. Yesterday has left something behind.
        (string Line, string Now, string Past, Node Today, Node Yesterday, string Told, Node Then)[] asked =
        [
            ("In the water!", "swim", "swam", Who("mei", Pose.Swim, size: 370),
                Group("wet", 0, 16, 0, 0, Oval(0, -112, 330, 34, "#8CD0F5", "#4C9BD6"), Who("mei", Pose.Hold, 0, "towel"), Pic("💦", -130, 40, 90), Pic("💦", 130, 40, 90).Mirrored()), "Mei swam to the island.",
                Page(Place.Island, Friend("mei", x, Pose.Cheer, 1.15f), Pic("🌴", x + 420, 0, 640))),
            ("On a bike!", "ride", "rode", Who("jun", Pose.RideABike),
                AsOne(Pic("🚲", 80, -20, 230), Who("jun", Pose.Drink, -110, "🧃")), "Jun rode through a puddle.",
                Page(Place.Park, Oval(x, -340, 800, 110, "#7CC4F2", "#4C9BD6"), Friend("jun", x - 60, Pose.RideABike, 1.15f).Feels(Feeling.Laughs),
                    Pic("💦", x - 420, -160, 330).Comes(.2f), Pic("💦", x + 420, -160, 330).Mirrored().Comes(.3f))),
            ("Away goes the ball!", "throw", "threw", Who("panda", Pose.Throw),
                AsOne(Who("panda", Pose.Mouth, -110), Pic("🪟", 90, 0, 220), Pic("💥", 90, 0, 150), Pic("🥎", 90, 0, 76)), "Panda threw it to Bear.",
                Page(Place.SchoolYard, Friend("panda", x - 360, Pose.Cheer, 1), Friend("bear", x + 280, Pose.Hold, 1.05f).Feels(Feeling.Surprised),
                    Pic("🥎", x - 200, 100, 170).Moves(x + 280, -140, .1f, .7f))),
            ("With a crayon!", "draw", "drew", Who("pip", Pose.Draw),
                AsOne(Who("pip", Pose.Cheer, -104), Box(84, 6, 220, 216, 10, "#FFFDF5").Edged(12, "#C98A55"), Pic("🏠", 84, 0, 170)), "Pip drew a house. Snail moved in!",
                Page(Place.Classroom, Friend("pip", x - 360, Pose.Mouth, 1.15f).FacingRight().Feels(Feeling.Surprised),
                    Drawn(x + 210, 20, 1.1f, Pic("🏠", 0, 30, 470), Friend("snail", 30, Pose.Wave, .78f, -235).Meant()))),
            ("Here it comes! Hands up!", "catch", "caught", Who("bear", Pose.Catch), Who("bear", Pose.Hold, 0, "🏀"), "Bear caught three at once.",
                Page(Place.Meadow, Friend("bear", x, Pose.Hold, .98f, holds: "🏀").Feels(Feeling.Proud), Pic("⚽", x, 335, 190), Pic("🥎", x + 165, -110, 150))),
            ("Up in the air!", "fly", "flew", Who("owl", Pose.Fly),
                AsOne(Pic(Doing("owl", Pose.Wave), 0, 6, 230), Pic("🪹", 0, -46, 180)), "Owl flew round the clock.",
                Page(Place.Street, Mood.Evening, Pic("clock-tower", x + 60, 0, 900), Friend("owl", x - 440, Pose.Fly, .75f, -160).Moves(x + 400, -100, .1f, 1.6f))),
            ("Down on your bottom!", "fall", "fell", Who("zarir", Pose.Fall, 0, "banana-skin"),
                AsOne(Who("zarir", Pose.SitOnTheGround, 0), Pic("💫", -130, 60, 100), Pic("banana-skin", 152, -56, 84)), "Zarir fell into a cake.",
                Page(Place.Party, Friend("zarir", x, Pose.Cheer, 1.05f, -190).Floating().Feels(Feeling.Surprised).Meant(), Pic("🎂", x, -190, 720))),
            ("In a car!", "drive", "drove", Who("dad", Pose.Drive),
                AsOne(Pic("🚗", 84, -8, 210), Who("dad", Pose.Hold, -108, "🔑")), "Dad drove past his own house.",
                Page(Place.Hills, Pic("🏡", x - 480, -10, 620), Friend("mum", x - 85, Pose.Wave, .64f, -330), Friend("mei", x + 120, Pose.Shout, .6f, -330), Friend("dad", x + 330, Pose.Drive, .74f).FacingRight().Walks(x + 520, .2f))),
            ("With a spoon!", "eat", "ate", Who("fox", Pose.Eat, 0, "🥄"), AsOne(Who("fox", Pose.Hold, 0, "🍽️"), Pic(Crumbs, 0, 40, 70)), "I ate it all. Only the plate was left.",
                Page(Place.Kitchen, Friend("fox", x - 240, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Content), Table(x + 330, Ground, 560, 230), Pic("🍽️", x + 330, 0, 470), Pic("crumbs", x + 330, 0, 170))),
            ("A letter!", "write", "wrote", Who("grandma", Pose.Write), Who("grandma", Pose.Hold, 0, "✉️"), "Grandma wrote back at once.",
                Page(Place.Street, Friend("grandma", x - 260, Pose.Cheer, 1.1f), Pic("📮", x + 300, -80, 540), Pic("✉️", x + 60, 260, 230).Moves(x + 300, 0, .2f, .8f).Leaves(1.1f))),
        ];
        // Words in each door of one bank. The code needs exactly ten rows: with fewer, the slice
        // for bank 1 runs past the end and throws, and an eleventh would ask for doors[2], which
        // isn't there.
        const int half = 5;
        // Somebody waits beside the machine, and wonders what was done.
        (string Name, float Size)[] curious = [("mouse", 1.7f), ("rabbit", 1.15f), ("grandpa", 1.2f)];
        // Friend and zoom turn over every three questions, pose every four and place every two, so
        // friend and pose together repeat only after twelve. Question 7 gets Hills, zoom 1.3 + 1 *
        // .2 = 1.5, and the rabbit shrugging. The nodes are kept, as Bank and "answers" both use
        // them.
        Node[] seen = [.. asked.Select((_, i) => View(i % 2 == 0 ? Place.Meadow : Place.Hills, 1.3f + i % 3 * .2f, 0, 60, Friend(curious[i % 3].Name, near, i % 4 == 0 ? Pose.Think : i % 4 == 1 ? Pose.Ask : i % 4 == 2 ? Pose.Head : Pose.Shrug, curious[i % 3].Size)))];
        // Today's words stand in one door, and yesterday's in the other. Both words of an answer stay beside what happened.
        Node[] now = [.. asked.Select((a, i) => Word(a.Now, a.Today, i % half, -1))], past = [.. asked.Select((a, i) => Word(a.Past, a.Yesterday, i % half, 1))],
            doors = [Doors(0), Doors(1)], then = [.. asked.Select(a => Later(a.Then))];
        // Questions 0 to 4 name the first doors and 5 to 9 the second. The word pair is added here
        // because the panels in the doors can't be counted on once the answer picture stands in
        // their place.
        foreach (var (i, a) in asked.Index()) a.Then.Add(AsOne(new Instead { of = doors[i / half] }, Turned(a.Now, a.Past)));
        // Each answer, such as "swim,swam", must spell its two card identifiers exactly, and both
        // come from the same row.
        var part = new C8_L10_V8
        {
            bigProblems = [half, asked.Length],
            cards = [.. asked.SelectMany(a => new[] { a.Now, a.Past }).Select(word => new Card { _identifier = word })],
            problems = [.. asked.Select((a, i) => Ask(i == 0 ? $"{a.Line} Find today and yesterday." : a.Line, $"{a.Now},{a.Past}").Reply(a.Told))],
        };
        // The doors need today's and yesterday's panels apart, but cards alternate them, so Zip
        // weaves them together again. Putting one array after the other would set the panel "ride"
        // at place 1, where the card is "swam".
        part.cardTransList = [.. now.Zip(past).SelectMany(both => new[] { both.First, both.Second })];
        // Child i of "answers" pairs the waiting friend with the picture for the same question.
        // C8_L10_V8 shows it by question number, so this list can't be reordered alone.
        return WithCounter(On(Place.Meadow, Scene(part, [Bank(0), Later(Bank(1)), Group("answers", 0, 0, 0, 0, asked.Select((a, i) => Later(Group("answer", 0, 0, 0, 0, new ComesAlive { Waits = seen[i], Does = then[i] }))))])), part,
            // Who goes in today comes out as he was.
            AtItsDoor([], Friend("fox", 440, Pose.Wave, .72f, holds: "🍼").Feels(Feeling.Happy), Friend("owl", 860, Pose.Mouth, 1.1f).Feels(Feeling.Surprised)))
            .Ends("fox", "See you yesterday!");

        // The machine stands beside the pictures that ask for its words.
        Node Bank(int bank) => new Node("bank")
        {
            With = { new Node("seen") { With = { new TurnsWithQuestions(), asked.Select((a, i) => Later(i / half == bank ? new Node("question") { With = { seen[i], then[i] } }.Fill() : AsOne())) } }.Fill(), Few(now, bank), Few(past, bank), doors[bank] },
        }.Fill();

        // The shelves come first so that the panels lie over them. Both doors are one node, so an
        // answer picture can replace the whole machine by naming it.
        Node Doors(int bank) => AsOne([Shelves(), .. Of(now, bank), .. Of(past, bank)]);

        // The end of the range is left out: bank 1 takes places 5 to 9, "fly" to "write" in now.
        // The slice is a new array of the same nodes, so Doors and Few work on the same panels.
        static Node[] Of(Node[] words, int bank) => words[(bank * half)..(bank * half + half)];

        // Three friends are there, each today and yesterday.
        Node Few(Node[] words, int bank) => FewAtOnce.Of(Of(words, bank), null, 3, ["1,4", "2,4", "0,4", "1,2", "2,3", "2,3", "0,4", "0,1", "2,4", "1,3"]);

        // The machine from so near that its doors fill half the stage.
        static Node Shelves() => AsOne(Box(400, -15, 1110, 810, 50, "#6E80D6", "#4C5CAE"), Box(132, -52, 530, 660, 20, "#3A2C6E", "#241A4A"), Box(668, -52, 530, 660, 20, "#3A2C6E", "#241A4A"),
            Panel("sign", 140, 334, 330, 84, "#B0DDFF", Text("today", 64, 0, 0, 310, weight: 800)), Panel("sign", 660, 334, 330, 84, "#F3DDB3", Text("yesterday", 60, 0, 0, 310, weight: 800)), Pic("clock 10:10", 400, 330, 136));

        // Three of them are in each door at a time.
        static Node Word(string word, Node picture, int number, int door) => Panel(word, 400 + door * 268, 166 - number % 3 * 216, 504, 208, door < 0 ? "#B0DDFF" : "#F3DDB3",
            RightMark(508, 212), Group("picture", -102, 0, 0, 0, AsOne(picture).Sized(.78f)), Text(word, 56, 146, 0, 180, weight: 800), WrongSign(120));

        // Places and sizes here are inside the panel's picture, which Word scales by .78: the
        // usual 246 becomes about 192 and fits the panel's height of 208. An x of -110 likewise
        // shifts a figure by about 86.
        static Node Who(string who, Pose pose, float x = 0, Sprite? holds = null, float size = 246) => Pic(Doing(who, pose, holds), x, 0, size);

        // In between time goes back.
        static Node Turned(string now, string past) => AsOne(
            Panel("now", 760, 270, 340, 140, "#B0DDFF", Text(now, 84, 0, 0, 320, weight: 800)), Backwards(760, 95, 150), Panel("past", 760, -80, 340, 140, "#F3DDB3", Text(past, 84, 0, 0, 320, weight: 800)));
    }
}
