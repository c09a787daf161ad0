/*
 * Builds a quiz in which things on pages answer ten questions, each right one brings up a photo,
 * and five photos hang on a wall at the end. V8 keeps it all in one table, asked, whose rows hold
 * the line, the answer's name, the reply, the page and the photo. A loop puts each photo into the
 * thing that answers, then AskOnPages gets the pages. The part's problems come from the same rows
 * in the same order.
 */
namespace Kestova.Camps;

// Grandma asks about the journey. Every answer is a photo, and in the end all of them hang on her wall.
public sealed partial class C8_L09
{
    /// <summary>
    /// In a new row, Answer must be the name of a thing on Where, as the loop below looks it up
    /// there. It also needs an entry in others at the same position, because Zip stops at the
    /// shorter list.
    /// </summary>
    public Node V8()
    {
        // Mei tells it, so they stand to her right.
        static Node At(float place, string name, Sprite picture, float size = 430)
        {
            // With .46 instead of half the size, a thing sinks a little below Ground: 17 for the
            // default 430. The .8 and 160 leave room for Mei at -735, so -450, 100 and 680 become
            // -200, 240 and 704. Alone passes through here too, so its -430 becomes -936 and then
            // -589.
            var (x, y) = (place * .8f + 160, Ground + size * .46f);
            return Playing(name, x, y, size, size, Pic(picture, x, y, size));
        }

        // Here the things have the stage to themselves.
        static Node Alone(float place, string name, Sprite picture, float size = 430) => At((place - 290) * 1.3f, name, picture, size * 1.25f);

        // The outer 540 by 350 leaves a margin of 5 around the frame on each side. The name is
        // what a row's Answer is looked up by.
        static Node Seen(float x, float y, string name, Node place) => Playing(name, x, y, 540, 350, Framed(place, x, y, 530, 340), Framed(place, x, y, 530, 340));

        (string Line, string Answer, string Reply, Node Where, Node Photo)[] asked =
        [
            ("<by=mei>Zarir gave us the key, and the bed came out of the wall.", "hotel", "Dad is still a bit flat.",
                Page(Place.Street, Mood.Night, Friend("mei", -735, Pose.Explain, 1.05f).FacingRight(), At(-450, "tent", "⛺", 440), At(100, "hotel", Hotel, 590), At(680, "train", "🚆", 460)),
                Unfolded(Friend("dad", 230, Pose.SleepInBed, 1.1f, -330).Feels(Feeling.Surprised), Friend("jun", -600, Pose.Laugh, 1.15f))),
            ("<by=mei>\"Stand back, please!\" Where were we?", "platform", "Platform nine, and it was nine o'clock.",
                Page(Place.LivingRoom, Friend("mei", -735, Pose.Refuse, 1.05f).FacingRight(),
                    Seen(-190, 215, "beach", Page(Place.Beach, Pic("🏖️", 0, -60, 700))),
                    Seen(-190, -170, "platform", Page(Place.Station, Wagon(250, -30, 1250, AtWindow("mum"), AtWindow("dad", Pose.Stand, .66f)), Friend("jun", -600, Pose.Wave, 1.15f))),
                    Seen(400, 215, "farm", Page(Place.Farm, Friend("🐄", 0, Pose.Stand, 1.3f))),
                    Seen(400, -170, "kitchen", Page(Place.Kitchen, Friend("mum", 0, Pose.Cook, 1.15f)))).Stays().Bare(),
                Page(Place.Station, Friend("mum", -560, Pose.Wave), Friend("dad", -190, Pose.Wave), Pic("🧳", 0, -250, 200), Friend("jun", 190, Pose.Wave), Friend("mei", 520, Pose.Wave), Pic("clock 9:00", 0, 415, 200), Flat("post", 790, -60, 22, 680, "#24406B", 4), Pill("sign", 790, 250, 220, 220, "#24406B", Text("9", 190, 0, 0, 220, color: Color.White, weight: 800)))),
            ("<by=mei>I wrote with it in bed. Now the pillow is blue!", "pen", "And you wrote \"Sorry\" on it.",
                Page(Place.Bedroom, Alone(-430, "toothbrush", "🪥"), Alone(100, "crayon", "🖍️"), Alone(630, "pen", "🖊️")),
                Page(Place.Bedroom, Mood.Night, Friend("mei", -420, Pose.Shrug, 1.2f).Feels(Feeling.Shy), Pic("blue pillow", 270, -190, 800))),
            ("<by=mei>I sent my card from here. It's red, and it eats letters.", "postbox", "Gulp! Thank you.",
                Page(Place.Street, Friend("mei", -735, Pose.Promise, 1.05f).FacingRight(), At(-400, "postbox", "📮", 520), At(170, "bin", "🗑️", 450), At(680, "bus", "🚌", 460)),
                Page(Place.Street, Friend("mei", -420, Pose.Wave, 1.2f).FacingRight(), Pic("📮", 240, -60, 640), Pic("✉️", 220, 30, 180), Pic("💛", 600, 260, 190))),
            ("<by=mei>It left from platform nine, and Jun counted forty cows.", "train", "And one cow counted Jun.",
                Page(Place.Hills, Alone(-430, "bus", "🚌", 480), Alone(160, "train", "🚆", 500), Alone(730, "boat", "🚢", 460)),
                Page(Place.Hills, Wagon(-260, 30, 1150, AtWindow("jun", Pose.Point), AtWindow("mei")), Friend("🐄", 590, Pose.Wave, 1.1f, -420))),
            ("<by=mei>It's small, it's from far away, and it's for you.", "souvenir", "Oh, thank you! Does it go far?",
                Page(Place.LivingRoom, Friend("mei", -735, Pose.Hush, 1.05f).FacingRight(), At(-430, "suitcase", "🧳", 500), At(160, "umbrella", "☂️", 450), At(690, "souvenir", LittleBus, 460)),
                Page(Place.LivingRoom, Friend("grandma", -260, Pose.Hold, 1.08f, holds: Souvenir).Feels(Feeling.Happy), Friend("mei", 330, Pose.Clap, 1.1f))),
            ("<by=mei>Two people had to sit on it.", "suitcase", "It's closed now. But where's Jun?",
                Page(Place.Bedroom, Alone(-430, "envelope", "✉️"), Alone(110, "suitcase", "🧳", 560), Alone(670, "lunch box", "lunch-box")),
                Page(Place.Bedroom, Box(0, -255, 760, 210, 50, "#4C8DF0", "#2C62BE"), Box(0, -230, 760, 24, 0, "#FFFFFF", "#DCE6F5"),
                    Friend("dad", -170, Pose.Sit, .9f, -325).Meant(), Friend("mum", 190, Pose.Sit, .87f, -325).Meant(), Pic("👟", 440, -270, 170), Pic("❓", 620, 130, 220))),
            ("<by=mei>The man made a little hole in it.", "ticket", "Have a nice trip!",
                Page(Place.Station, Alone(-430, "ticket", "🎫", 470), Alone(130, "newspaper", "📰", 450), Alone(680, "sandwich", "🥪", 420)),
                Page(Place.Station, Friend("zarir", -360, Pose.Cheer, 1.2f, wears: "peaked-cap"), Pic("🎫", 330, -30, 620), Oval(440, 30, 90, 90, "#2B2350"))),
            ("<by=mei>Nine floors, and the lift was asleep.", "hotel", "It's awake now.",
                Page(Place.Street, Mood.Evening, Friend("mei", -735, Pose.PointUp, 1.05f).FacingRight(), At(-450, "house", "🏠", 500), At(100, "tent", "⛺", 440), At(640, "hotel", Hotel, 590)),
                Page(Place.Room, Box(60, -20, 760, 760, 20, "#C9D3E6", "#8CA0C4"), Box(60, -40, 640, 680, 6, "#FFF1A8", "#FFCF5A"), Friend("zarir", -60, Pose.Cheer, 1, wears: "peaked-cap"), Friend("🐈", 240, Pose.Wave, .9f))),
            ("<by=mei>I gave it to you. It was in my bag for a week.", "souvenir", "Now Snail drives it to work.",
                Page(Place.Garden, Friend("mei", -735, Pose.Beckon, 1.05f).FacingRight(), At(-430, "souvenir", LittleBus, 460), At(130, "postcard", Card, 440), At(680, "flower", "🌻", 460)),
                Page(Place.Garden, Friend("grandma", -600, Pose.Wave, 1.05f), AsOne(Pic("🐌", 60, 210, 330), Pic(Souvenir, 60, -110, 560)).Moves(260, 0, .4f, 2.5f))),
        ];
        // One more to choose from, where there is room for it.
        Node?[] others =
        [
            Thing("boat", "🚢", 0), null, Thing("pencil", "✏️", 0), Thing("bike", "🚲", 0), Thing("plane", "✈️", 0),
            Thing("chair", "🪑", 0), Thing("camera", "📷", 0), Thing("suitcase", "🧳", 0), Thing("train", "🚆", 0), Thing("sandwich", "🥪", 0),
        ];
        // Only the thing named by Answer gets a photo, in its child "found". This must be done
        // before the pages go to AskOnPages.
        foreach (var (photo, answer) in asked.Select(a => (a.Photo, a.Where[a.Answer])))
        {
            // It lies over everything else.
            answer["found"].Add(AsOne(Photo(photo, 0, 0, 1960)).Appears(.15f));
            // The photo is a child of the answer, so it covers the neighbours only if the answer
            // is drawn after them. On the first page the train would otherwise lie over the
            // hotel's photo.
            answer.ToFront();
        }
        var part = new C8_L09_V8();
        // The second of others is null, as that page already has four framed places. OfType drops
        // the null, so Or gets an empty list there and one thing on the other pages.
        var scene = By(part, () => AskOnPages(Place.Street, "grandma", [.. asked.Zip(others, (a, other) => new QuestionPage(a.Line, a.Answer, a.Where).Or([.. new[] { other }.OfType<Node>()]))]));
        // Problems and pages agree by position, not by answer: hotel is right in the first and the
        // ninth row, and souvenir in the sixth and the tenth.
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer, "Hm, listen again.").Reply(a.Reply))];
        // The numbers 0, 2, 4, 6 and 9 are rows of asked, so moving rows changes the wall. The
        // photos hang at x from -752 to 752, and x * x / 9000 lifts the outer ones by about 63
        // along the string, their pegs by as much. Dividing x + 752 by 1800 brings them in from
        // left to right, at 0, .21, .42, .63 and .84. The string's path counts y downwards, so its
        // -390 is high on the wall.
        return WithCounter(scene, part, Page(Place.LivingRoom, Mood.Evening,
        [
            // The best ones hang on a string across the wall.
            Box(0, 264, 2000, 590, 0, "#F3BF98", "#E9A77E"),
            Stroke("M -960 -390 Q 0 -250 960 -390", 8, "#FFF3D6"),
            .. new[] { 0, 2, 4, 6, 9 }.Zip(SideBySide(5, 376), (photo, x) => AsOne(
                Framed(asked[photo].Photo, x, 205 + x * x / 9000, 350, 220),
                Box(x, 318 + x * x / 9000, 26, 60, 8, "#F2C48D", "#C98E5C")).Turned(x * -.004f).Comes((x + 752) / 1800)),
            Friend("grandma", -400, Pose.Clap, .74f, -430),
            Friend("mei", 0, Pose.Cheer, .85f, -430),
            Friend("jun", 400, Pose.PointUp, .85f, -430),
        ]).Bare()).Ends("grandma", "What a journey! Now it hangs on my wall.");
    }
}
