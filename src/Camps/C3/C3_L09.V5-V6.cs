/*
 * Builds a dialogue about a lost ticket and a search by torch in the dark carriage. V5 only
 * composes: small local functions make the bear, the mouse and the carriage alike in each picture,
 * and TalkInPictures receives them with their lines. V6 first lets SearchWithTorch make the scene,
 * then looks up its nodes by name and changes them. There the order matters, because the light,
 * the dark forms and the torch refer to each other and are painted in the order in which they lie.
 */
namespace Kestova.Camps;

public sealed partial class C3_L09
{
    // Everybody sees the ticket but the friends.
    public Node V5()
    {
        // Nothing is put outside, so no picture draws the eye away from the floor, where the
        // ticket lies.
        static Node Carriage(float zoom, float x, float y, params IEnumerable<IPiece?> with) => Inside(new(Place.Hills), zoom, x, y, [], with);
        // Gives the bear his cap each time. The picture with the scissors needs something in his
        // hand, so it calls Friend itself and must name the cap again.
        static Node Bear(float x, Pose pose, float size, float y) => Friend("bear", x, pose, size, y, wears: "peaked-cap");
        // The ticket comes first and so lies under the mouse's feet. Both are one piece, and the
        // callers give the ticket nearly the same place as the mouse; moving only one of them
        // would spoil the joke.
        static Node OnTheTicket(Node mouse, float x, float y, float size) => AsOne(Pic("ticket on the floor", x, y, size), mouse);
        // For a mouse with empty hands. The picture with the bag calls Friend directly.
        static Node Mouse(float x, Pose pose, float size, float y) => Friend("mouse", x, pose, size, y);

        // Up to the line in which Panda tells her, each spoken picture with Mouse also shows the
        // ticket beneath her. In the last one it is held up large, and a round mask cuts the hole:
        // radius 165 in a group of 330, with a background of 400 so that no edge shows.
        return TalkInPictures(
            Outside(
                [Bear(-430, Pose.Wave, 1.5f, -560), Friend("panda", 60, Pose.Cheer, 1.5f, -560), Mouse(500, Pose.Wave, 1.5f, -420)],
                Pic("tufts", 0, -420, 1900)),
            ("bear happy", "Good morning! Tickets, please!", Carriage(1, 0, 0,
                Seat(60), Seat(620),
                Bear(-480, Pose.Wave, 1.25f, -400),
                Friend("panda", 60, Pose.Sit, 1, -330),
                OnTheTicket(Mouse(600, Pose.Stand, .8f, -300), 600, -300, 520))),
            ("panda happy", "Here you are!", Carriage(1.6f, -200, 0,
                Friend("panda", -460, Pose.Hold, 1.6f, -700, Ticket),
                Friend("bear", 420, Pose.Hold, 1.7f, -700, "✂️", "peaked-cap"))),
            // Mouse sees him so.
            ("bear", "Thank you. And where is your ticket, Mouse?", Carriage(1.9f, 200, 160,
                Bear(-230, Pose.Ask, 2, -960),
                OnTheTicket(Mouse(560, Pose.Stand, .75f, -330).Feels(Feeling.Surprised), 560, -330, 560))),
            ("mouse scared", "Oh no! I can't find it!", Carriage(1.5f, 0, 130,
                OnTheTicket(Mouse(0, Pose.Shrug, 1.5f, -330).Feels(Feeling.Scared), 0, -330, 1300),
                Pic("💦", -330, 300, 170).Mirrored().Comes(.3f))),
            ("panda worried", "Is it under your seat?", Carriage(2, 0, 420,
                Seat(360, 190, 1300),
                Pic("🧦", 200, -320, 190),
                Pic("🧀", 430, -330, 150),
                Friend("panda", -440, Pose.Crawl, 1.5f, -420).FacingRight(),
                OnTheTicket(Mouse(790, Pose.Stand, .6f, -320), 790, -320, 420))),
            ("mouse worried", "No, it isn't. Is it in my bag?", Carriage(1.4f, -100, 130,
                OnTheTicket(Friend("mouse", -60, Pose.Hold, 1.35f, -330, "🎒").Feels(Feeling.Worried), -60, -330, 1200),
                Pic("🧀", -260, 160, 200).Moves(-520, -260, .2f, .7f),
                Pic("🧀", 160, 160, 180).Moves(430, -240, .5f, .7f),
                Pic("🧀", 190, 300, 150).Moves(660, -300, .8f, .7f),
                Pic("☂️", -300, 320, 130).Moves(-760, -250, .9f, .7f))),
            ("panda laughs", "Mouse! You're sitting on your ticket!", Carriage(2, 0, 420,
                OnTheTicket(Mouse(260, Pose.Toes, 1.2f, -270).Feels(Feeling.Surprised), 260, -260, 1500),
                Friend("panda", -640, Pose.Point, 1.5f, -560).FacingRight().Feels(Feeling.Laughs))),
            ("bear laughs", "Ha, ha! Thank you, Mouse. Have a good trip!", Carriage(1.6f, 0, 0,
                Bear(-560, Pose.Laugh, 1.6f, -620),
                Pic(Ticket, 260, 30, 1150).Floating(),
                // She looks through the hole.
                Group("hole", 110, 30, 330, 330, new Mask { Radius = 165 }, Box(0, 0, 400, 400, 0, "#CFEFFF", "#C4EBA6"), Mouse(0, Pose.Stand, 1.5f, -480).Feels(Feeling.Laughs)))));
    }

    // The train is dark, and whoever is found sits on something, or in it.
    public Node V6()
    {
        // The six names tie everything together: the things, their places, what the light shows
        // and the forms below must use the same ones. The ticket's sandwich starts at the same
        // place and width as the one that hid it, then slides 165 to the left and shrinks to .57,
        // so it seems to be pushed aside.
        var search = By(new LightAtTheEnd(), () => SearchWithTorch(
        [
        Taught("ticket", "My ticket! It was under my nose.", "We are in the tunnel, and it's dark! Where is my ticket?"),
        new("hat", "🎩", "Here is your hat, Fox!", "Where is Fox's hat?"),
        new("bag", "🎒", "That's my bag! Thank you!", "Can you find my bag?"),
        Taught("seat", "Here is my seat. Now I can sit down!", "And where is my seat?"),
        new("apple", "🍎", "Yum! My apple!", "I want to eat something red and round. Where is it?"),
        new("teddy", "🧸", "Don't be scared, Teddy! I'm here.", "Teddy is scared! Where is he?"),
    ], Place.Cave)
        .Placed(
            ("ticket", 255, -100, 290),
            ("hat", -510, 220, 310),
            ("bag", -560, -190, 360),
            ("seat", 0, -100, 560),
            ("apple", 600, 120, 290),
            ("teddy", 660, -200, 340))
        .InTheLight(
            ("ticket", AsOne(Pic(Ticket, 0, 0, 300).Floating(), Pic("🥪", 0, 0, 290).Moves(-165, 0, 0, .5f).Grows(.57f, 0, .5f))),
            ("hat", Pic("rabbit laughs", 0, 130, 190).Comes(.2f)),
            ("bag", Pic("cat laughs", 0, 130, 210).Comes(.2f)),
            ("seat", Friend("pip", 0, Pose.Sit, .36f, -82).Comes(.2f)),
            ("apple", Pic("worm laughs", 56, 85, 125).Comes(.2f)),
            ("teddy", Pic("💛", 110, 130, 110).Comes(.2f))));
        // The ticket lies under Pip's sandwich, and one sees a corner of it.
        static Node[] Lunch() => [Pic(Ticket, 85, 62, 230).Turned(-35), Pic("🥪", 0, 0, 290)];
        // The ticket alone is rebuilt, because it has to be hidden by something and not only by
        // the dark.
        var ticket = search["ticket"];
        // The usual face would show the whole ticket, so it makes room for the lunch.
        ticket["face"][0].Hide();
        // The same lunch is made again for the dark form below, so that form and face have one
        // outline.
        var lunch = ticket["face"].Add(AsOne(Lunch()));
        // Makes the lunch what waits, so that it gives way to the found ticket and its moving
        // sandwich.
        ticket["found"].Add(new ComesAlive { Waits = lunch });
        ticket.ToFront();
        // Put in at 0, so it lies behind the things. The darkness is put in at 0 later and thereby
        // slips beneath the light. Two soft lights on one middle make it brighter there than at
        // the rim.
        var beam = search.Add(AsOne(Pic("soft light", 0, 0, 1000), Pic("soft light", 0, 0, 700)), 0);
        // Without a finger the torch swings 620 to each side at height 40, there and back in about
        // 7.9 seconds. The light takes over its place and opacity each frame.
        search["torch"].Add(new SwingsUntilTaken { Beam = beam });
        // Comes after the ticket was brought to the front, so the torch stays above it.
        search["torch"].ToFront();
        // Until the torch comes near, one sees only what form it has.
        foreach (var (name, form) in new (string, Sprite)[] { ("ticket", "🥪"), ("hat", "🎩"), ("bag", "🎒"), ("seat", PictureOf("seat")), ("apple", "🍎"), ("teddy", "🧸") })
        {
            // Both its face and its found side are needed: the first gives the form its width, the
            // second tells it when to vanish.
            var thing = search[name];
            // Lies over the face in the same width and shows full colour up to 240 from the light,
            // half at 390, and only its dark tint from 540. Once the thing is found it is
            // transparent. It must not be touchable, or it would catch the finger meant for the
            // thing under it.
            thing.Add(Group("form", 0, 0, 0, 0, new OnlyAForm { Found = thing["found"], Beam = beam }, name == "ticket" ? AsOne(Lunch()) : Pic(form, 0, 0, thing["face"].Width).Shining())).Touchable = false;
        }
        // It goes away with the last thing.
        search.Add(Flat("darkness", 0, 0, 1960, 1120, "#12163F55", 0), 0);
        // The planks fit the places given above. The hat's foot is at 220 - .42 * 310, about 90,
        // and its plank's upper edge is 75 + 15 = 90. The apple and the ticket agree in the same
        // way, so a thing and its plank must be moved together.
        return search.Lying(AsOne(
            Wall(inside, 1, 0, 40),
            Plank(-620, 75, 560, 30),
            Plank(610, -20, 560, 34),
            Plank(255, -235, 300, 26),
            Box(255, -290, 26, 110, 8, "#A9704A"),
            Box(830, -200, 34, 330, 10, "#A9704A")));
    }
}
