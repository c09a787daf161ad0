/*
 * Holds the fixed content of the picnic lesson: cover, places, hosts, words, phrases and tale,
 * which override members of Lesson. The picture names kept here as constants are shared with the
 * games V4 to V8. Paint registers the lesson's own drawings under names, by which views ask for
 * them later.
 */
using static Kestova.Lessons.Drawn;

namespace Kestova.Camps;

/// <summary>Whatever the friends want to eat, the ants carry it away.</summary>
public sealed partial class C5_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Let's have a picnic!", "🧺");

    /// <summary>
    /// Places and Hosts have eight entries each, so keep them the same length. The fourth, seventh
    /// and eighth place are also the ones that V4, V7 and V8 name themselves.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.Garden,
        Place.Park,
        Place.Meadow,
        Place.Forest,
        Place.Meadow,
        Place.Kitchen,
        Place.Hills,
    ];

    public override string[] Hosts => ["jun", "rabbit", "panda", "mei", "snail", "mei", "mei", "bear"];

    /// <summary>
    /// Two of these are emoji, and the others are names of pictures. Peanuts must match the name
    /// painted below letter for letter, and it differs from the word "peanuts" that the games use.
    /// </summary>
    const string Picnic = "picnic", Sandwich = "🥪", Biscuit = "🍪", Peanuts = "peanut shells", Lemonade = "lemonade";

    /// <summary>
    /// In each entry the first sentence contains the word, and the question after it leads to the
    /// word without saying it. Keep to that when adding one.
    /// </summary>
    public override Word[] Words =>
    [
        new("picnic", Picnic, "Let's have a picnic under the tree!", "We have a basket and a blanket. What can we have under the tree?"),
        new("sandwich", Sandwich, "There is cheese in the sandwich.", "Where is the cheese hiding?"),
        new("biscuit", Biscuit, "The biscuit is round and sweet.", "What is round and goes crunch?"),
        new("peanuts", Peanuts, "The peanuts have hard shells.", "What is inside a hard shell?"),
        new("lemonade", Lemonade, "<by=jun>I'm thirsty. I want some lemonade.", "What do you drink when you're thirsty?"),
    ];

    public override Phrase[] Phrases => [("Let's sit under the tree.", "🌳"), ("Do we have juice?", "🧃")];

    public override Phrase[] Tale => ["The friends carry a heavy basket up the hill.", "When they open it, the ants have already had their picnic."];

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, so the names are known before a
    /// page is built. For that it must stay static, without parameters or result, and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // It has eaten a whole plate of biscuits.
        Sprite.Paint("full bird", 512, canvas =>
        {
            // Later shapes cover earlier ones: the legs begin at 460, and the body, which reaches
            // down to 470, hides their ends. Here y grows downwards, while on the pages it grows
            // upwards.
            Line(canvas, "M 210 460 V 500 M 186 502 H 232 M 302 460 V 500 M 280 502 H 326", "#F5A623", 14);
            Line(canvas, "M 256 70 Q 232 40 240 14 M 262 70 Q 268 36 296 26", "#C8174F", 20);
            Fill(canvas, "M 256 60 A 212 205 0 0 1 256 470 A 212 205 0 0 1 256 60 Z", "#FF6A8E", "#D91E56");
            Fill(canvas, "M 256 262 A 140 100 0 0 1 256 462 A 140 100 0 0 1 256 262 Z", "#FFE3D0", "#FFC2B0");
            Fill(canvas, "M 62 240 Q 4 250 14 330 Q 70 340 96 290 Z M 450 240 Q 508 250 498 330 Q 442 340 416 290 Z", "#D91E56", "#A90F42");
            Line(canvas, "M 148 190 Q 172 158 196 190 M 316 190 Q 340 158 364 190", "#4A1630", 14);
            Fill(canvas, "M 214 206 Q 256 178 298 206 Q 284 254 256 262 Q 228 254 214 206 Z", "#FFD24A", "#F09A1A");
        });
        Sprite.Paint("flying bird", 512, canvas =>
        {
            // The wings come before the body, which hides their roots. The second wing is the
            // first one mirrored, with each x taken from 512 (160 becomes 352), so change both
            // together.
            Line(canvas, "M 250 130 Q 226 100 236 70 M 262 130 Q 270 96 300 84", "#C8174F", 18);
            Fill(canvas, "M 160 250 Q 90 90 10 110 Q -6 190 40 230 Q 30 270 70 290 Q 80 340 180 330 Z M 352 250 Q 422 90 502 110 Q 518 190 472 230 Q 482 270 442 290 Q 432 340 332 330 Z", "#E8285F", "#A90F42");
            Fill(canvas, Circle(256, 260, 138), "#FF6A8E", "#D91E56");
            Line(canvas, "M 184 226 Q 202 200 220 226 M 292 226 Q 310 200 328 226", "#4A1630", 13);
            Fill(canvas, "M 216 256 Q 256 232 296 256 Q 282 300 256 308 Q 230 300 216 256 Z", "#FFD24A", "#F09A1A");
        });
        // One shell is whole, and two nuts lie in the open one.
        Sprite.Paint("peanut shells", 512, canvas =>
        {
            // They lie on one another.
            canvas.Save();
            // The turn and the shift hold for the first shell and its marks, until Restore;
            // without that the open shell would be tilted, too. Its outline is the first one moved
            // by 14 and 220.
            canvas.RotateDegrees(-16, 250, 160);
            canvas.Translate(20, 96);
            Fill(canvas, "M 30 150 C 30 54 146 30 216 88 C 254 118 292 110 336 90 C 430 46 500 130 470 206 C 440 278 348 282 290 230 C 252 200 216 212 170 232 C 96 262 30 220 30 150 Z", "#F7DFAE", "#DDB271");
            foreach (var (x, y) in new[] { (80, 110), (120, 160), (165, 108), (320, 130), (365, 180), (405, 130), (80, 180), (322, 196) }) Line(canvas, $"M {x} {y} l 26 -8", "#C99A58", 9);
            canvas.Restore();
            Fill(canvas, "M 44 370 C 44 274 160 250 230 308 C 268 338 306 330 350 310 C 444 266 514 350 484 426 C 454 498 362 502 304 450 C 266 420 230 432 184 452 C 110 482 44 440 44 370 Z", "#F7DFAE", "#DDB271");
            Fill(canvas, "M 74 372 C 74 300 170 300 204 340 C 250 372 290 350 330 336 C 420 300 470 370 440 420 C 410 474 330 470 290 430 C 250 402 220 420 180 432 C 110 452 74 420 74 372 Z", "#A8743C", "#C48F52");
            Fill(canvas, "M 92 374 A 56 46 0 0 1 204 374 A 56 46 0 0 1 92 374 Z", "#F2A878", "#CF7647");
            Fill(canvas, "M 318 396 A 56 46 0 0 1 430 396 A 56 46 0 0 1 318 396 Z", "#F2A878", "#CF7647");
        });
        // From near one sees that they have their eyes shut.
        Sprite.Paint("open peanut", 512, canvas =>
        {
            // Lifts all that follows by 130. The second nut's face is the first one moved by 236
            // and 26.
            canvas.Translate(0, -130);
            Fill(canvas, "M 24 370 C 24 254 150 230 226 292 C 266 322 306 314 350 294 C 456 250 530 344 500 436 C 466 518 362 522 300 466 C 266 436 230 448 184 468 C 100 500 24 450 24 370 Z", "#F7DFAE", "#DDB271");
            Fill(canvas, "M 54 372 C 54 284 170 284 208 326 C 250 360 290 338 332 322 C 430 284 490 370 458 428 C 420 494 330 490 284 446 C 250 416 220 434 178 448 C 100 472 54 424 54 372 Z", "#A8743C", "#C48F52");
            Fill(canvas, "M 70 374 A 72 60 0 0 1 214 374 A 72 60 0 0 1 70 374 Z M 306 400 A 72 60 0 0 1 450 400 A 72 60 0 0 1 306 400 Z", "#F9BC90", "#DB8656");
            Line(canvas, "M 106 368 Q 118 382 130 368 M 152 368 Q 164 382 176 368 M 342 394 Q 354 408 366 394 M 388 394 Q 400 408 412 394 M 132 398 Q 142 406 152 398 M 368 424 Q 378 432 388 424", "#5A2A18", 8);
        });
        Sprite.Paint("biscuit crumbs", 512, canvas =>
        {
            // Each crumb is a stroke of only 14 by 8, so its width, from 50 to 76, makes its size.
            // The invariant format keeps a decimal comma out of the path.
            foreach (var (x, y, size) in new[] { (90f, 120f, 70f), (250, 60, 54), (400, 150, 76), (170, 280, 60), (330, 320, 70), (240, 440, 50) })
                Line(canvas, FormattableString.Invariant($"M {x} {y} l 14 8"), "#C98B45", size);
        });
    }
}
