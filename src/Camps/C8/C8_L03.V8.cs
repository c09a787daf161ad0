/*
 * Builds a ten-question quiz: a picture and a line set the scene, and the word for what happened
 * is picked from four cards. V8 joins two tables: asked holds the line, the answer, the reply, and
 * the pictures before and after, while words holds the names and pictures for the cards. The text
 * of the answer ties them together, in the then dictionary, the card identifiers and the sets of
 * four. Nodes are made first and the same objects are then handed both to the part and to the
 * scene tree, so the order of the statements matters.
 */
namespace Kestova.Camps;

// One sees what came of it, and finds out what they did.
public sealed partial class C8_L03
{
    /// <summary>
    /// A new question needs a row in both tables with the same word, and its place in words has to
    /// be chosen with care, because the neighbours become the wrong answers. With "cooked" come
    /// painted, danced and rained; with "climbed" come cleaned, visited and listened. A word that
    /// could also fit the picture must not stand among the three after it.
    /// </summary>
    public Node V8()
    {
        // The middle of the pictures, moved left because the word cards stand at 730 and, being
        // 420 wide, take up 520 to 940. Positions in the table are written from x, so a picture
        // moves as a whole when this changes. The bowls are laid out around 0 inside a group, so
        // that the .72 shrinks them about the group's own place.
        const float x = -260;
        (string Line, string Answer, string Reply, Node Seen, Node Then)[] asked =
        [
            ("Everybody is full. What did Dad do?", "cooked", "He cooked for twelve, and there were three of us!",
                Page(Place.LivingRoom, new[] { "bear", "rabbit", "panda" }.Select((who, i) => Friend(who, x + (i - 1) * 420, Pose.SitOnTheGround, .98f, -290).Round(.45f).Feels(Feeling.Happy))),
                Page(Place.Kitchen, [Friend("dad", x + 470, Pose.Cook, 1.02f), Group("bowls", x - 380, -85, 0, 0, Bowls(0)).Sized(.72f)])),
            ("Careful with that brush! What did they do?", "painted", "They painted the boat, and the captain.",
                Page(Place.Beach, Pic("⛵", x + 60, 0, 640), Friend("fox", x - 400, Pose.Wave, 1.1f), Friend("mouse", x + 500, Pose.Wave, 1.1f)),
                Page(Place.Beach, Pic(Dyed("⛵", "#4C9BEF"), x + 60, 0, 640), Friend("mouse", x + 500, Pose.Laugh, 1.1f), Friend("fox", x - 400, Pose.Shrug, 1.1f).Feels(Feeling.Surprised).OnFace(Pic(Dyed("💥", "#4C9BEF"), 0, 0, 0), -.05f, .5f))),
            ("You can see your face in it! What did Mum do?", "cleaned", "She cleaned it on Saturday.",
                Page(Place.Bathroom, Pic("🪞", x + 220, 10, 760), Pic(Doing("mouse", Pose.Wave), x + 220, 10, 330), Friend("mouse", x - 300, Pose.Wave, 1.15f)),
                Page(Place.Bathroom, Pic("🪞", x + 220, 10, 760), Pic("✨", x + 220, 90, 330).Comes(.2f), Friend("mum", x - 300, Pose.Hold, 1.05f, holds: "🧽"))),
            ("Her favourite song was on the radio! What did Grandma do?", "danced", "She danced until the music was tired.",
                Page(Place.Party, Mood.Night, Friend("grandma", x - 220, Pose.Stand, 1.08f).Feels(Feeling.Happy), Pic("📻", x + 320, -150, 430).Wobbles(6, .2f)),
                Page(Place.Party, Mood.Night, Friend("grandma", x - 220, Pose.Dance, 1.08f), Pic("📻", x + 320, -150, 430), Pic("💤", x + 420, 160, 190).Comes(.3f))),
            ("Drip, drop, all day long! What happened on Sunday?", "rained", "It rained, and the bed was a boat.",
                Page(Place.Bedroom, Friend("bear", x, Pose.SleepInBed, 1.1f)),
                Page(Place.Sea, Mood.Rain, Pic("🛏️", x, -130, 760).Bobs(0, 40, .1f, .7f), Under(Friend("bear", x + 60, Pose.Shelter, .8f, -200)).Bobs(0, 40, .1f, .7f), Flat("wave", 0, -470, 2400, 420, "#5DB5F2", 0))),
            ("Ding-dong! \"What a nice surprise!\" What did Mei do?", "visited", "She visited Grandma and took her some tulips.",
                Page(Place.LivingRoom, Friend("grandma", x, Pose.Cheer, 1.1f).Feels(Feeling.Surprised)),
                Page(Place.Street, FrontDoor(x + 260), Friend("grandma", x + 260, Pose.Cheer, .95f), Friend("mei", x - 330, Pose.Hold, 1.08f, holds: Tulips).FacingRight())),
            ("So many bags, and not one of them was his! What did he do?", "helped", "He helped four grandmas at once.",
                Page(Place.Street, Friend("bear", x, Pose.Shrug, 1.1f).Feels(Feeling.Tired), Pic("👜", x - 530, -230, 260), Pic("🎒", x - 300, -280, 230), Pic("🛍️", x + 300, -260, 260), Pic("👜", x + 540, -230, 250)),
                Page(Place.Street, [.. new[] { -600f, -350, 350, 600 }.Select((at, i) => Friend("grandma", x + at, i % 2 == 0 ? Pose.Clap : Pose.Cheer, .68f)), Friend("bear", x, Pose.Carry, 1, holds: "🧳").Feels(Feeling.Proud)])),
            ("He wanted to sit on the roof. What did Panda do?", "climbed", "He climbed a long, long ladder.",
                Page(Place.Farm, Pic(Mended, x + 270, -80, 660), Friend("panda", x - 330, Pose.Think, 1.1f).FacingRight()),
                Page(Place.Farm, Pic(Mended, x + 270, -80, 660), Climber(x - 190, Ground, .84f))),
            ("Shh! There was a story on the radio. What did Grandpa do?", "listened", "He listened with one ear.",
                Page(Place.LivingRoom, Friend("grandpa", x, Pose.Hush, 1.08f)),
                Page(Place.LivingRoom, Pic("📻", x + 280, -150, 430).Wobbles(5, .2f), Friend("grandpa", x - 180, Pose.Listen, 1.08f), Friend("mouse", x + 300, Pose.Sing, .6f, -60))),
            ("His shirt was dirty, and now it's tiny! What did Dad do?", "washed", "He washed it. Oh dear, too hot!",
                Page(Place.LivingRoom, Friend("dad", x, Pose.Hold, 1.08f, holds: "👕").Feels(Feeling.Surprised)),
                Page(Place.Bathroom, Friend("dad", x - 260, Pose.Wash, 1.05f), Friend("mouse", x + 400, Pose.Cheer, 1.1f).PutsOn("👕"))),
        ];
        // The three that follow a word are offered with it, and are surely wrong there.
        (string Name, Sprite Picture)[] words =
        [
            ("cooked", PictureOf("cooked")), ("painted", Doing("rabbit", Pose.Paint)), ("danced", PictureOf("danced")), ("rained", PictureOf("rained")), ("climbed", Doing("fox", Pose.Climb)),
            ("cleaned", PictureOf("cleaned")), ("visited", PictureOf("visited")), ("listened", Doing("owl", Pose.Listen)), ("helped", PictureOf("helped")), ("washed", Doing("zarir", Pose.Wash)),
        ];
        // The size is shared by the panel, its right mark and the group inside it, so they stay
        // matched. The height also has to stay below the step of 200 used for the four places
        // further down: 190 leaves a gap of 10 between cards.
        const float wide = 420, high = 190;
        // Keyed by answer, so two questions with the same answer would throw here, and a word
        // without a question would throw at then[w.Name]. The dictionary is filled at once, which
        // makes one node for each answer; the card that starts it and the "then" holder in the
        // scene refer to that same node.
        var then = asked.ToDictionary(a => a.Answer, a => Later(a.Then));
        // Cards and cardTransList come from words in the same order, so the same index means the
        // same word in both. Problems follow the order of asked instead, as do the pictures in
        // "image_panel", and find their card by its name. Pastels[i % 5] starts again at the sixth
        // card, so cooked and cleaned share a colour.
        var part = new C8_L03_V8
        {
            cards = [.. words.Select(w => new Card { _identifier = w.Name })],
            cardTransList = [.. words.Select((w, i) => Later(Panel(w.Name, 730, 0, wide, high, Pastels[i % 5],
                RightMark(wide, high).With(new ComesAlive { Does = then[w.Name], Stays = false }),
                Group("card", 0, 0, wide, high, Pic(w.Picture, -110, 0, 170), Text(w.Name, 46, 92, 0, 200, weight: 800)),
                WrongSign(170))))],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Reply))],
        };
        // The panels are all built at the same spot, 730 across and 0 up, and AFewAtATime gets
        // four places in a column for them, with the minus sign turning the row from SideBySide
        // upside down. The last page shows the mended roof, and the farewell answers the duck,
        // whose pool was the rain in Bear's living room in V1.
        return WithCounter(On(Place.Garden, Scene(part,
            new Node("image_panel") { With = { asked.Select(a => Later(a.Seen)) } }.Fill(),
            new Node("then") { With = { then.Values } }.Fill(),
            Group("words", 0, 0, 0, 0,
            [
                new AFewAtATime { things = part.cardTransList, now = AFewAtATime.WithOthers(part.cardTransList, asked.Select(a => a.Answer), atOnce: 4), places = [.. SideBySide(4, 200).Select(y => new Vector2(730, -y))] },
                .. part.cardTransList,
            ]))), part,
            Page(Place.Garden, Pic(Mended, 420, -20, 820), Friend("bear", -560, Pose.Cheer, 1.1f), Friend("zarir", -120, Pose.Clap, 1.05f), Pic("✨", 420, 330, 300).Comes(.4f)))
            .Ends("bear", "Look! I've mended my roof!")
            .Farewell(
                ([("🦆", "Oh no! Where is my pool?")], View(Place.LivingRoom, Mood.Evening, 1.4f, 0, 80, Friend("🦆", -260, Pose.Shrug, 1.6f, -430).Feels(Feeling.Sad), Pic("🛟", 60, -300, 330), Friend("bear", 560, Pose.Think, 1.35f, -430))),
                ([("bear", "Here it is! It's a little smaller.")],
                    View(Place.Bathroom, Mood.Evening, 1.3f, 0, 60, Friend("🦆", -130, Pose.Cheer, 1.1f, -90), Furniture("bath", -130, -430, 1.9f),
                        Friend("bear", 640, Pose.Clap, 1.3f, -430)).Bare()));
    }
}
