/*
 * Teaches five travel words and then asks riddles about them, with the things lying on an airport
 * belt. V3 fills a C3_L21_V3 part from two tables: things gives a line, a page and a card for each
 * word, and asked gives the riddles with their replies. The told lines come first in problems and
 * the riddles after them. The returned scene holds the same nodes that the part refers to.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// At night the airport's belt brings everything, even a pilot and a pig.
public sealed partial class C3_L21
{
    /// <summary>
    /// The riddles may stand in any order, since they name their thing. The things may not: their
    /// order is also that of the told lines, the cards, the pages and the nodes on the belt.
    /// </summary>
    public Node V3()
    {
        (string Name, string Told, Node Page, string What)[] things =
        [
            ("pilot", "I'm the pilot. I can fly a plane!",
                View(new(Place.Mountains), 1.7f, 0, -340,
                    Group("flight", -60, 0, 0, 0,
                        Friend(Pilot, 60, Pose.Cheer, .85f, -100).FacingRight().Floating(),
                        Pic("scenery/plane", 0, -130, 1400).Floating()).Turned(-5).Bobs(0, 50, .2f, .7f).Bobs(0, 50, 1.8f, .7f),
                    Near("cloud", -760, -330, 620)),
                "This is the pilot."),
            ("ticket", "You need a ticket.",
                View(new(Place.Airport), 1.6f, 260, -40,
                    Friend("🐁", 420, Pose.Hold, .9f, -390).Feels(Feeling.Effort),
                    Pic("🎫", 330, 0, 620).Turned(-8).Floating(),
                    Friend("panda", -420, Pose.Beckon, 1.3f, -440, wears: "peaked-cap").FacingRight()),
                "This is a ticket."),
            ("passport", "And you need your passport.",
                View(new(Place.Airport), 1.7f, -260, -40,
                    Pic("passport of 🐼", -230, 0, 860).Turned(5).Floating(),
                    Friend("panda", 570, Pose.Think, 1.4f, -470, wears: "peaked-cap").Looks(-8, 2)),
                "This is a passport."),
            ("wing", "A bird has wings, and a plane has wings, too.",
                View(new(Place.Hills, Mood.Evening), 1.2f, 0, -130,
                    Pic("scenery/plane", 280, 200, 950).Floating().Moves(340, 230, 0, 3),
                    Pic("eagle flies", -400, -60, 720).Floating().Moves(-330, 20, 0, 1.4f).Moves(-390, -40, 1.4f, 1.4f),
                    Near("small cloud", 700, -260, 460)),
                "This is a wing."),
            // It follows him like a dog.
            ("suitcase", "Your suitcase comes with you.",
                View(new(Place.Airport, Mood.Evening), 1.3f, 0, 20,
                    Friend("panda", 330, Pose.Walk, 1.3f, -400, wears: "peaked-cap").FacingRight(),
                    Cord("#FFF3D6", 9, new(250, -130), new(120, -130), new(-60, -90), new(-330, 10)),
                    Pic("🧳", -380, -190, 500).Floating().Wobbles(8, .1f, .25f).Wobbles(8, 1, .25f).Wobbles(8, 1.9f, .25f),
                    Pic("🐾", -760, -400, 130).Floating()),
                "This is a suitcase."),
        ];
        (string Line, string Answer, string Reply)[] asked =
        [
            ("Who can fly a plane?", "pilot", "Yes! The pilot can fly a plane."),
            ("A bird can fly with it. What is it?", "wing", "Yes! Up, up, up with two wings!"),
            ("My shoes and my T-shirt are in it. What is it?", "suitcase", "Yes! It's my suitcase, and it's heavy."),
            ("My picture is in it, and my name. What is it?", "passport", "Yes! That's me in my passport."),
            ("It begins with T. What is it?", "ticket", "Yes! T is for ticket."),
        ];
        // The height at which feet stand. The dark strip below is 50 high around belt - 14, so it
        // reaches from -254 to -204, and a friend at -215 stands on it and not above its edge.
        const float belt = -215;
        // Lays a square picture on the belt, in a field of the same size. Its middle is .45 of the
        // size above the belt, not half, so the lower edge sinks in a little: for 270 the middle
        // is at -93.5 and the edge at -228.5, which is 13.5 under the belt's height.
        Node Lies(string name, Sprite picture, float x, float size, params IEnumerable<IPiece?> does) =>
            Playing(name, x, belt + size * .45f, size, size, Pic(picture, x, belt + size * .45f, size).Floating(), does);
        // Keep this in the order of things, as the part gets cards and nodes as two parallel
        // lists. The pilot can't use Lies, because a Friend is placed by her feet. Her flight ends
        // at 1.6 + .5 = 2.1, back where she stood.
        Node[] lying =
        [
            // She makes a plane of herself.
            Playing("pilot", -430, belt + 180, 250, 360,
                Friend(Pilot, -430, Pose.Stand, .6f, belt).Floating(),
                Friend(Pilot, -430, Pose.Fly, .6f, belt).Floating().Moves(-400, belt + 160, .1f, .6f).Turns(-14, .1f, .5f).Moves(-500, belt + 190, .8f, .7f).Turns(14, .8f, .6f).Moves(-430, belt, 1.6f, .5f).Turns(0, 1.6f, .4f)),
            Lies("ticket", "🎫", -145, 270,
                Pic("🎫", -145, belt + 120, 270).Floating().Moves(-145, 130, 0, .5f).Turns(360, 0, .9f).Grows(1.35f, .1f, .5f)),
            Lies("passport", PictureOf("passport"), 145, 270,
                Pic("passport of 🐼", 145, 90, 620).Floating().Comes(0)),
            Lies("wing", PictureOf("wing"), 430, 270,
                AsOne(
                    Pic("🪽", 120, 70, 240).Mirrored().Floating().Wobbles(24, .2f, .2f).Wobbles(24, 1, .2f),
                    Pic("🪽", -120, 70, 240).Floating().Wobbles(-24, .2f, .2f).Wobbles(-24, 1, .2f),
                    Friend("🐖", 0, Pose.Cheer, .75f, -110).Floating()).At(430, belt + 110).Moves(430, 130, .1f, .9f).Moves(300, 190, 1, .9f)),
            Lies("suitcase", PictureOf("suitcase"), 735, 300,
                Pic("👕", 735, 20, 190).Floating().Moves(620, 270, .1f, .4f).Moves(560, -110, .5f, .4f),
                Pic("👟", 735, 20, 170).Floating().Moves(830, 270, .4f, .4f).Moves(870, -310, .8f, .4f),
                Pic("open-suitcase", 735, belt + 105, 390).Floating().Trembles(.1f).Trembles(.6f)),
        ];
        // With five things, problems 0 to 4 tell and 5 is the first riddle, which is the number
        // intersectionNo gets. The panel numbers run from 1 to 5, and 5 fits the empty page at the
        // end of panelList; without that page the last number would have none.
        var part = new C3_L21_V3 { intersectionNo = things.Length, panelIdxList = [.. Enumerable.Range(1, things.Length)] };
        // A told line has its own index as the answer, "0" for the pilot, while a riddle has a
        // name such as "wing", which must be the _identifier of a card.
        part.problems = [.. things.Select((t, i) => Ask(t.Told, $"{i}")), .. asked.Select(a =>
        {
            // The reply and its sound are then set together from one text, so that what is read
            // and what is heard agree.
            var question = Ask(a.Line, a.Answer, "No, look again.");
            (question._extraQuestion, question._extraAudio) = (a.Reply, Spoken(a.Reply));
            return question;
        })];
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name, _description = t.What, _audio = Spoken(t.What) })];
        part.cardTransList = lying;
        // The first page is open from the start and the rest wait. The empty one leaves the belt
        // in view for the riddles.
        part.panelList = [.. things.Select((t, i) => i == 0 ? t.Page : Later(t.Page)), Later(AsOne())];
        // Drawn from back to front: the belt, the things on it, and last the pages, which would
        // otherwise have the belt in front of them.
        return On(Place.Airport, Scene(part,
        [
            Landscape(new(Place.Airport, Mood.Night), 1.25f, 100, 60),
            Friend("panda", -790, Pose.Point, .85f, -330, wears: "peaked-cap"),
            Box(180, belt - 62, 1620, 150, 60, "#8E9AB8", "#5D688C"),
            Box(180, belt - 14, 1620, 50, 25, "#4A5378", "#333B5E"),
            AsOne(SideBySide(9, 172).Select(x => Oval(x + 180, belt - 88, 62, 62, "#C9D3EA", "#8E9AB8"))),
            .. part.cardTransList,
            .. part.panelList,
        ]));
    }
}
