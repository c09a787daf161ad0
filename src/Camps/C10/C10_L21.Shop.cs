/*
 * Builds four activities about clothes, each handed back as one scene. Three of them ask for one
 * thing out of three: a row of text and pictures goes through AtCounter or InRoom, which turn it
 * into a QuestionPage, and AskOnPages makes the scene from the rows in their order. The fourth
 * takes sentences with a word in brackets, gives them to a part of its own and closes with a
 * picture of the night. In the rows an answer must be spelt exactly like the name of one of the
 * three things, since InRoom finds the right one by comparing the two.
 */
using static Kestova.Camps.AskedCards;
using static Kestova.Camps.Worktops;

namespace Kestova.Camps;

// Whoever asks for clothes wears them at once.
public sealed partial class C10_L21
{
    /// <summary>
    /// Walls goes into both pictures, so the one that follows the answer brings its own background
    /// and needs nothing from the first. Place, mood and counter colour are fixed here for the
    /// whole activity. The answer is the word in the tuple and not the name of the variable: "extra
    /// large" belongs to large.
    /// </summary>
    static QuestionPage AtCounter(string line, string answer, string reply, Node before, Node after, params IReadOnlyList<(string, Sprite)> three) =>
        AtWorktop(Place.Shop, Mood.Day, "#D98FA8", line, answer, reply, AsOne(Walls, before), AsOne(Walls, after), three);

    /// <summary>
    /// Each tuple pairs a word with its look, and the rows share them, so a word looks the same
    /// wherever it turns up: the dress is a wrong choice in the first row and the right one in the
    /// fourth. If a word changes here, the answers that name it must change with it.
    /// </summary>
    public Node V6()
    {
        (string, Sprite) coat = ("coat", LeatherCoat), dress = ("dress", Dress), hat = ("hat", "👒"), small = ("small", Shirt("S")), large = ("extra large", Shirt("XL")), medium = ("medium", Shirt("M")), silk = ("silk", "silk-scarf"),
            leather = ("leather", "👜"), boots = ("boots", "rubber-boots"), socks = ("socks", "🧦"), blouse = ("blouse", Buttoned), ribbon = ("ribbon", "🎀"), gloves = ("gloves", Glove);
        // The rows are one story, so their order counts: the coat tears, and hence "Now he needs
        // an extra large one"; Bear is "back" for the dress, comes "again" for the blouse and buys
        // the ribbon "too", and the last row tells whom it was for. Mouse speaks the lines, which
        // is why Tim is spoken to and the blouse is as pink as "my nose".
        return AskOnPages(Place.Shop, "mouse",
            AtCounter("Bear wants something made of brown leather. It's as big as a house!", "coat", "Crack! It's too small. That was the back.",
                Customer("bear", Pose.Think), AsOne(Customer("bear", Pose.Head).PutsOn(Coat), Pill("button", -600, 0, 70, 70, Color.Yellow).Moves(420, 330, .3f, .6f)), dress, coat, blouse),
            AtCounter("Now he needs an extra large one.", "extra large", "It fits! He looks like a lemon.",
                Customer("bear", Pose.Shrug), Customer("bear", Pose.Cheer).Dressed("#FFC93C"), small, medium, large),
            AtCounter("Fox wants a hat. It must have two holes.", "hat", "For his ears, of course.",
                Customer("fox", Pose.Ears), Customer("fox", Pose.Cheer, wears: "👒"), hat, socks, gloves),
            AtCounter("Bear is back. Now he's looking at a dress!", "dress", "A blue one? Bear? Who is it for?",
                Customer("bear", Pose.Think), Customer("bear", Pose.Hold, Dress), boots, dress, coat),
            AtCounter("Feel it, Tim! Little worms made it.", "silk", "It's made of silk. Thank you, worms!",
                Tim(-620, Pose.Stand, 1.6f, Behind), AsOne(Tim(-620, Pose.Cheer, 1.6f, Behind), Pic("silk-scarf", -240, 290, 330).Moves(200, 330, .1f, 1.4f)), leather, silk, socks),
            AtCounter("Owl is wet. Give her something made of rubber!", "boots", "Now she's dripping on the socks.",
                AsOne(Customer("owl", Pose.Beg), Pic("💦", -330, 200, 200)), AsOne(Customer("owl", Pose.Cheer), Pic("rubber-boots", -300, 230, 330)), socks, silk, boots),
            AtCounter("Bear again! Now it's a blouse with silver buttons.", "blouse", "It's as pink as my nose.",
                Customer("bear", Pose.Beg), Customer("bear", Pose.Hold, Blouse), blouse, dress, small),
            AtCounter("He's buying a ribbon, too. It's for somebody very nice!", "ribbon", "It's Grandma, and it's her birthday!",
                Customer("bear", Pose.Hold, "🎁"), AsOne(Customer("grandma", Pose.Clap).PutsOn(Dress), Pic("🎁", -230, 280, 260).Comes(.1f)), gloves, ribbon, hat));
    }

    /// <summary>
    /// Zip gives the three things their places from left to right, and a fourth would be dropped
    /// without a word. The one whose name equals the answer also gets the Instead for the first
    /// picture and the second picture itself; the others are bare spots. With cotton, silk, wool
    /// and the answer "wool", the spot at 780 gets them. As the second picture takes the place of
    /// the first, it must repeat whatever is to stay, such as the coat that Tim sews. Outside the
    /// shop the first entry is null, and no walls stand there.
    /// </summary>
    static QuestionPage InRoom(Place place, string line, string answer, string reply, Node before, Node after, params IReadOnlyList<(string Name, Sprite Look)> three) => new(line, answer, Page(place,
    [
        place == Place.Shop ? Walls : null,
        before,
        .. three.Zip([-80f, 350, 780], (thing, x) => thing.Name == answer
            ? Spot(thing.Name, x, -170, 360, 400, Pic(thing.Look, x, -170, 360), new Instead { of = before }, after)
            : Spot(thing.Name, x, -170, 360, 400, Pic(thing.Look, x, -170, 360))),
    ]), reply);

    // Tim makes a coat for Bear.
    public Node V7()
    {
        (string, Sprite) measure = ("tape measure", "tape-measure"), scissors = ("scissors", "✂️"), needle = ("needle", "🪡"), cotton = ("cotton", "cotton-plant"), silk = ("silk", "silk-scarf"), wool = ("wool", "🧶"),
            button = ("button", "red button"), sock = ("sock", "🧦"), honey = ("honey", "🍯");
        // Tim tells this about himself, so the voice is his. The steps follow his work: measure,
        // choose, cut, sew, button, try on. Scissors are right twice, first for the cloth and then
        // for the forgotten hole, so the things have to differ between those two rows. The three
        // buttons come one after another: i = 0, 1, 2 gives the heights 60, -50, -160 and the
        // delays .1, .3, .5.
        return AskOnPages(Place.Room, TimsVoice,
            InRoom(Place.Room, "I'm making a coat for Bear! First I must measure him.", "tape measure", "I walk round him once. Now he's asleep.",
                AsOne(Friend("bear", -620, Pose.Stand, 1.1f), Tim(-300, Pose.PointUp, .9f)), AsOne(Friend("bear", -620, Pose.Sleep, 1.1f), Tim(-840, Pose.Run, 1).FacingRight().Walks(-330, .1f)), scissors, measure, honey),
            InRoom(Place.Meadow, "Cotton is too thin for winter, and silk is too dear for me.", "wool", "Wool is just right!",
                Tim(-580, Pose.Think, 1.6f), AsOne(Tim(-580, Pose.Cheer, 1.6f), Friend("🐑", 780, Pose.Cheer, 1)), cotton, silk, wool),
            InRoom(Place.Kitchen, "Now I cut the cloth. Snip, snap!", "scissors", "And I try it with my teeth. It tastes of sheep.",
                AsOne(Pic("patterned-cloth", -330, -180, 380), Tim(-680, Pose.Shrug, 1.5f)), AsOne(Tim(-680, Pose.Eat, 1.5f, holds: "🧶"), Pic("patterned-cloth", -420, -200, 240), Pic("patterned-cloth", -200, -200, 240)), scissors, needle, sock),
            InRoom(Place.Room, "I sew the left sleeve and the right sleeve. What with?", "needle", "And I sew myself into the pocket. Help!",
                AsOne(Pic(Coat, -560, 40, 700), Tim(-260, Pose.Stand, 1)), AsOne(Pic(Coat, -560, 40, 700), Tim(-470, Pose.Shout, .8f, -190).Meant(), Flat("pocket", -470, -180, 230, 180, "#D9A05B", 30)), honey, measure, needle),
            InRoom(Place.Bedroom, "It's open at the front. It needs something round and red.", "button", "One, two, three! Never mind the coin.",
                Pic(Coat, -560, 20, 700), AsOne([Pic(Coat, -560, 20, 700), .. Enumerable.Range(0, 3).Select(i => Pic("red button", -560, 60 - i * 110, 90).Comes(.1f + i * .2f))]), sock, button, cotton),
            InRoom(Place.Snow, "Bear tries it on. But where's his head? I forgot the hole!", "scissors", "Snip, snap! Hello, Bear! It fits.",
                AsOne(Friend("bear", -560, Pose.Stand, .85f), Scenic.Oval(-560, 60, 420, 400, "#F0C78A", "#DDA661").Meant(), Pic(Coat, -560, -60, 640).Meant()), Friend("bear", -560, Pose.Cheer, 1.2f).PutsOn(Coat), wool, scissors, button));
    }

    /// <summary>
    /// Two pairs of gloves have names of their own, "leather gloves" and "woolly gloves", so that
    /// the answer fits just one of them when both lie there for Mei. The name is the word with its
    /// space, while a look such as "silk-scarf" is spelt with a hyphen; the answer has to match the
    /// name.
    /// </summary>
    public Node V8()
    {
        (string, Sprite) sock = ("sock", "🧦"), boots = ("boots", "rubber-boots"), scarf = ("scarf", "🧣"), gloves = ("leather gloves", Glove), woolly = ("woolly gloves", "🧤"), hat = ("hat", "👒"), shoe = ("shoe", "👞"), silk = ("silk scarf", "silk-scarf");
        // The shop assistant speaks about the customers, so they are "she" and "he" in the lines.
        // Unlike the coat story, each row stands for itself with a customer of its own, and the
        // rows could change places. Those set in the forest and at the party get no shop walls
        // from InRoom.
        return AskOnPages(Place.Shop, Seller,
            InRoom(Place.Shop, "Snail has one foot, a very long one. She needs something warm and woolly for it.", "sock", "It's the longest sock in the shop.",
                Friend("snail", -560, size: 1.3f), AsOne(Friend("snail", -560, size: 1.3f), Scenic.Box(-570, -330, 620, 110, 50, Color.Red, "#B8323A"), AsOne(SideBySide(4, 130).Select(x => Flat("stripe", -570 + x, -330, 40, 110, Color.White, 0)))), shoe, sock, hat),
            InRoom(Place.Shop, "Panda's ears are cold. He winds it round and round.", "scarf", "Now he's a present!",
                Friend("panda", -580, Pose.Ears, 1.15f), Friend("panda", -580, Pose.Cheer, 1.15f).PutsOn("🧣"), scarf, boots, shoe),
            InRoom(Place.Forest, "It's raining in the forest. Rabbit wants to jump in these!", "boots", "Splash! Wonderful!",
                AsOne(Friend("rabbit", -580, Pose.Shoulders, 1.1f), Pic("🌧️", -230, 330, 330)), AsOne(Friend("rabbit", -580, Pose.Jump, 1, -260).PutsOn("rubber-boots"), Pic("💦", -330, -200, 330)), sock, woolly, boots),
            InRoom(Place.Shop, "Mei needs gloves for Grandma. Leather, please, not wool!", "leather gloves", "Not that one! A mouse lives in it!",
                Friend("mei", -580, Pose.Ask, 1.15f), AsOne(Friend("mei", -680, Pose.Head, 1.15f).Feels(Feeling.Surprised), Tim(-230, Pose.Shout, 1.2f)), woolly, gloves, scarf),
            InRoom(Place.Party, "Pip is going to a party. It must shine, and a worm must make it.", "silk scarf", "She shines like a fish.",
                Friend("pip", -580, Pose.Beg, 1.4f), AsOne(Friend("pip", -580, Pose.Dance, 1.4f), Pic("silk-scarf", -580, -60, 330), Pic("✨", -330, 260, 260).Comes(.2f)), silk, sock, boots));
    }

    /// <summary>
    /// Ten sentences with two pictures each, one for while the word is missing and one for when it
    /// is there. The second repeats what should still be seen, such as the changing room, which
    /// only moves aside from 60 to 260 to make room for Dad.
    /// </summary>
    public Node V9()
    {
        // Walls comes first in the list, so that the pieces after it lie in front. This is for the
        // rows that play in the shop.
        static Node Inside(params IEnumerable<IPiece?> there) => SentenceStages.AboveWords(new(Place.Shop), [Walls, .. there]);
        // The same without walls, for the rows whose place is a desert, a farm, a castle, a meadow
        // or snow.
        static Node Out(Place place, params IEnumerable<IPiece?> there) => SentenceStages.AboveWords(new(place), there);
        // Kept in a variable because it is needed twice: it builds the pages, and WithCounter is
        // given the same part again.
        var part = new C10_L21_V9();
        // In each row the brackets mark the word that belongs in the sentence, and the string
        // after it lists words that don't. A comma parts them, so "extra small, silk" is two words
        // and not three. In the closing picture the dark sheet comes after the shop and before the
        // two sleepers, so it dims the walls but not them, and the glove comes last to cover them
        // both.
        return WithCounter(part.OnPages(Place.Shop,
            ("Mei buttons her new [blouse].", "leather, medium",
                Inside(Friend("mei", -300, Pose.Stand, 1.2f), Pic(Buttoned, 330, 30, 560)), Inside(Friend("mei", 60, Pose.Dance, 1.2f).PutsOn(Blouse), Pic("✨", 460, 200, 300).Comes(.1f))),
            ("Knock first! Dad is in the [changing room].", "material, silk",
                Inside(Pic("changing-room", 60, 10, 740), Friend("pip", -520, Pose.Knock, 1.2f)), Inside(Pic("changing-room", 260, 10, 740), Friend("dad", -260, Pose.Dance, 1.1f).PutsOn(Dress))),
            ("A worm made this [silk].", "leather, wool",
                Inside(Pic("🐛", 60, -60, 560)), Inside(Pic("silk-scarf", 200, 60, 680), Pic("🐛", -460, -160, 380))),
            ("The cowboy's boots are made of [leather].", "cotton, silk",
                Out(Place.Desert, Pic("👢", 60, 0, 680)), Out(Place.Desert, Pic("🐎", 260, 0, 700), Friend("fox", -420, Pose.Cheer, 1.1f).PutsOn("👢"))),
            ("My pullover is made of her [wool].", "rubber, leather",
                Out(Place.Farm, Friend("🐑", 60, Pose.Stand, 1.3f)), Out(Place.Farm, Friend("🐑", 360, Pose.Stand, 1.3f), Friend("bear", -360, Pose.Cheer, 1.1f).PutsOn("jumper"))),
            ("The shoe only [fits] one girl.", "eats, closes",
                Out(Place.Castle, Pic("glass-shoe", 60, -20, 640)), Out(Place.Castle, Pic("glass-shoe", 420, -80, 430), Friend("👸🏻", -260, Pose.Cheer, 1.2f))),
            ("M means [medium].", "mouse, mine",
                Inside(Pic(Shirt("M"), 60, 30, 640)), Inside(Friend("mei", 60, Pose.Cheer, 1.2f).Dressed("#FFC93C"), Pic(Shirt("S"), -520, 60, 300), Pic(Shirt("L"), 620, 60, 500))),
            ("T-shirts are made of [cotton].", "honey, silk",
                Out(Place.Meadow, Pic("cotton-plant", 60, 20, 700)), Out(Place.Meadow, Pic("cotton-plant", -420, 20, 560), Pic("t-shirt-plain", 360, 30, 560))),
            ("Bear needs an [extra large] coat.", "extra small, silk",
                Out(Place.Snow, Friend("bear", 60, Pose.Shoulders, 1.15f)), Out(Place.Snow, Friend("bear", 60, Pose.Cheer, 1.2f).PutsOn(Coat), Pic("❄️", -520, 200, 260))),
            ("It's too big. Have you got a smaller [size]?", "shoe, house",
                Inside(Friend("mouse", -60, Pose.Shrug, 1.2f), Pic("👒", -60, 150, 560)), Inside(Friend("mouse", 60, Pose.Cheer, 1.6f, wears: "👒")))), part,
            Page(new Backdrop(Place.Shop, Mood.Night), Walls, Flat("night", 0, 0, 2000, 1120, "#1D2558B0", 0),
                Tim(-130, Pose.Eyes, 1.1f, -10).Feels(Feeling.Asleep), Friend("mouse", 210, Pose.Eyes, 1.1f, -10).Feels(Feeling.Asleep), Pic(Glove, 40, -180, 680)))
            .Ends("mouse", "It's a glove, and it's our bed. A perfect fit!");
    }
}
