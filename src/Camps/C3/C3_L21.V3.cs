/*
 * Builds a lesson in two halves: five pages that tell about travel things, then five questions
 * answered by touching something on an airport belt. V3 joins both halves into one run of ten
 * problems and ten pages that match by index. What lies on the belt is made by the local functions
 * Lies and Stands, drawn into a page by Belt, and listed once more, in the same order, as cards
 * with a sentence for each.
 */
namespace Kestova.Camps;

// The airport's belt brings everything, even a pilot and a pig.
public sealed partial class C3_L21
{
    /// <summary>
    /// The names tie the parts together: a question's Answer and a thing's Name must be spelled
    /// like the name given to Lies, which also serves to find the picture.
    /// </summary>
    public Node V3()
    {
        (string Name, string Told, Node Page, string What)[] things =
        [
            ("pilot", "<by=👩🏻‍✈️>I'm the pilot. I can fly a plane!",
                View(Place.Mountains, 1.7f, 0, -340,
                    Group("flight", -60, 0, 0, 0,
                        Pic("open plane", 0, -60, 1600).Floating(),
                        InTheCockpit(-486, -28, Pose.Wave).Sized(1.43f),
                        AtAWindow("mouse", 20, 0, 210)).Turned(5).Bobs(0, 50, .2f, .7f).Bobs(0, 50, 1.8f, .7f),
                    Near("cloud", -760, -330, 620)),
                "This is the pilot."),
            ("ticket", "You need a ticket.",
                View(Place.Airport, 1.6f, 260, -40,
                    Friend("🐁", 330, Pose.Cheer, 1.1f, -390).Feels(Feeling.Effort),
                    Pic("🎫", 330, -25, 620).Turned(-8),
                    Friend("panda", -420, Pose.Beckon, 1.3f, -440, wears: "🧢").FacingRight()),
                "This is a ticket."),
            ("passport", "And you need your passport.",
                View(Place.Airport, 1.7f, -260, -40,
                    Friend("panda", 430, Pose.Point, 1.55f, -490, wears: "🧢").Feels(Feeling.Proud),
                    Pic("passport of 🐼", -60, -60, 620).Turned(5)),
                "This is a passport."),
            ("wing", "A bird has wings, and a plane has wings, too.",
                View(Place.Hills, Mood.Evening, 1.5f, 0, -130,
                    Near("small cloud", 640, 120, 620),
                    Pic("scenery/plane", 280, 200, 950).Moves(340, 230, 0, 3),
                    AsOne(
                        Pic(Wing, 250, 60, 460).Mirrored().Floating().Wobbles(16, .2f, .3f).Wobbles(16, 1.2f, .3f),
                        Pic(Wing, -250, 60, 460).Floating().Wobbles(-16, .2f, .3f).Wobbles(-16, 1.2f, .3f),
                        Friend("🐦", 0, Pose.Stand, 1.2f, -210)).At(-420, -120).Moves(-370, -60, 0, 1.4f).Moves(-420, -110, 1.4f, 1.4f)),
                "This is a wing."),
            // It follows him like a dog.
            ("suitcase", "Your suitcase comes with you.",
                View(Place.Airport, Mood.Evening, 1.3f, 0, 20,
                    Friend("panda", 330, Pose.Walk, 1.3f, -400, wears: "🧢").FacingRight(),
                    Cord("#FFF3D6", 9, new(250, -130), new(120, -130), new(-60, -90), new(-330, 10)),
                    Pic(Suitcase, -380, -190, 500).Floating().Wobbles(8, .1f, .25f).Wobbles(8, 1, .25f).Wobbles(8, 1.9f, .25f),
                    Pic("🐾", -760, -400, 130)),
                "This is a suitcase."),
        ];
        (string Line, string Answer, string Reply)[] asked =
        [
            ("Who can fly a plane?", "pilot", "Yes! The pilot can fly a plane."),
            ("A bird has two of them. What are they?", "wing", "Yes! Wings! Up, up, up!"),
            ("My shoes and my T-shirt are in it. What is it?", "suitcase", "Yes! It's my suitcase, and it's heavy."),
            ("My picture is in it, and my name. What is it?", "passport", "Yes! That's me in my passport."),
            ("It begins with T. What is it?", "ticket", "Yes! T is for ticket."),
        ];
        // The height on which things stand. Lies, Stands and the belt's own boxes count from it,
        // but some movements, such as the wing's to 90 and 140, are plain page heights and would
        // stay behind if it changed.
        const float belt = -250;
        // Puts a thing on the belt by its size. The suitcase at 450 has its picture's middle at
        // -47.5 and a touch area of 360 by 382.5 around -61, which reaches down to about the belt.
        Node Lies(string name, float x, float size, params IEnumerable<IPiece?> does)
        {
            // A function and not a variable, so that the resting picture and the played one are
            // two nodes.
            Node There() => Pic(name == "ticket" ? "🎫" : PictureOf(name), x, belt + size * .45f, size).Floating();
            // The pilot rests as a Friend, whose scale is size / 500: 470 gives .94, as tall as
            // the people from Stands. When nothing is given for does, a second There() is played.
            return Playing(name, x, belt + size * .42f, size * .8f, size * .85f, name == "pilot" ? Friend(Pilot, x, Pose.Stand, size / 500, belt) : There(), does.Any() ? does : [There()]);
        }
        // The fixed numbers are what Lies would give for size 470: 197 up, 376 wide, 400 high. So
        // people and things can be touched alike.
        static Node Stands(string who, float x) => Playing(who, x, belt + 197, 376, 400, Friend(who, x, Pose.Stand, .94f, belt), Friend(who, x, Pose.Stand, .94f, belt));
        // In the order of the questions; the right one comes first.
        Node[][] lying =
        [
            // She makes a plane of herself.
            [
                Lies("pilot", 590, 470, Friend(Pilot, 590, Pose.Fly, .9f, belt - 90).Moves(690, belt - 80, .1f, .6f).Turns(14, .1f, .5f).Moves(620, belt - 70, .8f, .7f).Turns(4, .8f, .6f)),
                Stands("👨🏻‍⚕️", -300), Stands("👮🏻", 140),
            ],
            [
                Lies("wing", 560, 430,
                    AsOne(
                        Pic(Wing, 190, 70, 360).Mirrored().Wobbles(24, .2f, .2f).Wobbles(24, 1, .2f),
                        Pic(Wing, -190, 70, 360).Wobbles(-24, .2f, .2f).Wobbles(-24, 1, .2f),
                        Friend("🐖", 0, Pose.Cheer, 1.1f, -160).Floating()).At(560, belt + 160).Moves(500, 90, .1f, .9f).Moves(420, 140, 1, .9f)),
                Lies("passport", -290, 420), Lies("ticket", 120, 430),
            ],
            [
                Lies("suitcase", -200, 450,
                    Pic("👕", -200, 20, 290).Moves(-420, 270, .1f, .4f),
                    Pic("👟", -200, 20, 260).Moves(130, 250, .4f, .4f),
                    Pic(openSuitcase, -200, belt + 210, 640).Floating().Trembles(.1f).Trembles(.6f)),
                Lies("ticket", 270, 430), Lies("passport", 700, 420),
            ],
            [
                Lies("passport", 150, 420, Pic("passport of 🐼", 150, 190, 640).Comes(0)),
                Lies("wing", -300, 430), Lies("ticket", 640, 430),
            ],
            [
                Lies("ticket", -290, 430, Pic("🎫", -290, belt + 240, 540).Floating().Moves(-250, 130, 0, .5f).Turns(360, 0, .9f)),
                Lies("pilot", 130, 450), Lies("passport", 560, 420),
            ],
        ];
        // One mood for each question, by index. A sixth question needs a sixth entry here, in
        // tried, in the poses inside Belt and in lying, or Belt fails on its index.
        Mood[] hours = [Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night];
        // Not everything that comes along is his.
        Sprite[] tried = ["🧢", "peaked-cap", "👒", "🎩", "king's crown"];
        // Even questions are seen at -250 and odd ones at 250, so the view changes sides from one
        // to the next. The things come last and so lie in front of the belt and its rollers.
        Node Belt(int i) => View(new(Place.Airport, hours[i]), 1.5f, i % 2 * 500 - 250, 60,
        [
            Box(130, belt - 82, 1900, 170, 60, "#8E9AB8", "#5D688C"),
            Box(130, belt - 14, 1900, 56, 25, "#4A5378", "#333B5E"),
            AsOne(SideBySide(9, 215).Select(x => Oval(x + 130, belt - 98, 74, 74, "#C9D3EA", "#8E9AB8"))),
            Friend("panda", -750, new[] { Pose.Think, Pose.Mouth, Pose.Explain, Pose.Shrug, Pose.Beckon }[i], 1.1f, -430, wears: tried[i]).FacingRight(),
            .. lying[i],
        ]);
        // The list runs from 1 to 9: ten pages, without page 0, on which the lesson begins.
        var part = new C3_L21_V3 { intersectionNo = things.Length, panelIdxList = [.. Enumerable.Range(1, things.Length + asked.Length - 1)] };
        // Told lines take 0 to 4 and get their own index as the answer; the questions take 5 to 9
        // and get the name of a thing. "It begins with T" is problem 9 and belongs to the last
        // belt.
        part.problems = [.. things.Select((t, i) => Ask(t.Told, $"{i}")), .. asked.Select(a =>
        {
            // The reply is stored as text and as sound from the same string, so the two can't
            // differ.
            var question = Ask(a.Line, a.Answer, "No, look again.");
            (question._extraQuestion, question._extraAudio) = (a.Reply, Spoken(a.Reply));
            return question;
        })];
        // Flattens the belts in order, three things to a belt: those of question q are 3q to 3q +
        // 2, and the right one is at 3q. For the suitcase, question 2, that is 6.
        part.cardTransList = [.. lying.SelectMany(page => page)];
        // Made from cardTransList, so that must be filled first; card k describes node k. A thing
        // that lies on several belts gets a card for each time.
        part.cards = [.. part.cardTransList.Select(card =>
        {
            // The doctor and the policeman aren't in things, so they have their sentences here.
            // Another name that is missing from both makes First throw.
            var what = card.Name switch { "👨🏻‍⚕️" => "This is the doctor.", "👮🏻" => "This is the policeman.", var name => things.First(t => t.Name == name).What };
            return new Card { _identifier = card.Name, _description = what, _audio = Spoken(what) };
        })];
        // Page 0 is left out of Later, in step with panelIdxList, which starts at 1. The belts
        // follow the told pages, so question q is page q + 5.
        part.panelList = [.. things.Select((t, i) => i == 0 ? t.Page : Later(t.Page)), .. asked.Select((_, i) => Later(Belt(i)))];
        return On(Place.Airport, Scene(part, part.panelList));
    }
}
