/*
 * Turns SDL's events into calls on the world and the desk. Window's loops hand each event to Hear,
 * which converts places from window units to the world's and gives every finger a pointer number.
 * Finger and Lift keep the list of these numbers. FollowFocus works the other way: after each
 * picture drawn in the loop it tells SDL whether a field wants text and where its caret is, and
 * remembers that in typing.
 */
using SDL;
using static SDL.SDL3;

namespace Kestova.Desktop;

// Mouse, fingers and keys on their way to the world.
sealed unsafe partial class Window
{
    static readonly Vector2 beside = new(-1000, -1000);

    // A finger's place in this list is its pointer's number; the first finger shares the mouse's.
    readonly List<SDL_FingerID?> fingers = [];
    (InputField Field, SDL_Rect Caret)? typing;

    void Hear(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED: desk.Close(); break;
            // Only the drawing stops; Turn goes on stepping the world.
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_HIDDEN: hidden = true; break;
            // A drawn of -1 differs from the world's count of changes, so the next turn paints
            // afresh even if nothing in the world has changed.
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED or SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
                (hidden, drawn) = (false, -1);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: desk.Focus(true); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: desk.Focus(false); break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE: world.PointerLeave(); break;

            case SDL_EventType.SDL_EVENT_MOUSE_MOTION: world.PointerMove(Place(e.motion.x, e.motion.y)); break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT: world.PointerDown(Place(e.button.x, e.button.y)); break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT: world.PointerUp(Place(e.button.x, e.button.y)); break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL: world.Scroll(Place(e.wheel.mouse_x, e.wheel.mouse_y), new(e.wheel.x, e.wheel.y)); break;

            // The constructor of Window tells SDL to make no mouse events out of touches; else a
            // finger would arrive here twice.
            case SDL_EventType.SDL_EVENT_FINGER_DOWN: world.PointerDown(Place(e.tfinger), Finger(e.tfinger.fingerID)); break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION: world.PointerMove(Place(e.tfinger), Finger(e.tfinger.fingerID)); break;
            case SDL_EventType.SDL_EVENT_FINGER_UP: Lift(e.tfinger.fingerID, Place(e.tfinger)); break;
            // Taken back by the system: it lets go beside the stage, where nothing is tapped or dropped.
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED: Lift(e.tfinger.fingerID, beside); break;

            // Held down, these act only once.
            case SDL_EventType.SDL_EVENT_KEY_DOWN when e.key.repeat && e.key.key is SDL_Keycode.SDLK_F11 or SDL_Keycode.SDLK_ESCAPE: break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when e.key.key == SDL_Keycode.SDLK_F11: desk.FullScreen = !desk.FullScreen; break;
            // Stands after the cases for F11 and held keys, which would otherwise not get their
            // turn first. Other keys do repeat, so a held Backspace goes on deleting.
            case SDL_EventType.SDL_EVENT_KEY_DOWN when KeyOf(e.key.key) is not Key.None and var key:
                var held = e.key.mod;
                // The GUI key counts as control, for keyboards where shortcuts use the Command
                // key.
                world.KeyDown(key, shift: (held & SDL_Keymod.SDL_KMOD_SHIFT) != 0, control: (held & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0);
                break;
            // Only for new loudspeakers, and only while there is no sound: what already plays is
            // left alone.
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED when desk.IsMute && !e.adevice.recording: OpenSound(); break;
            case SDL_EventType.SDL_EVENT_CAMERA_DEVICE_REMOVED: SdlCamera.Unplugged = e.cdevice.which; break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT: world.TypeText(e.text.GetText() ?? ""); break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING: world.Compose(e.edit.GetText() ?? ""); break;
        }
    }

    /// <summary>
    /// Gives a finger its number, or the lowest free one if it is new. With A and B down as 0 and
    /// 1, lifting A leaves a gap; C then becomes 0 while B stays 1.
    /// </summary>
    int Finger(SDL_FingerID finger)
    {
        if (fingers.IndexOf(finger) is >= 0 and var known) return known;
        var free = fingers.IndexOf(null);
        if (free < 0)
        {
            free = fingers.Count;
            fingers.Add(null);
        }
        fingers[free] = finger;
        return free;
    }

    void Lift(SDL_FingerID finger, Vector2 at)
    {
        var number = Finger(finger);
        // The number has to be known until the world has heard of it, so the place is freed last.
        // Pointer 0 also leaves, because a lifted finger, unlike a mouse, doesn't hover anywhere.
        world.PointerUp(at, number);
        if (number == 0) world.PointerLeave();
        // Emptied, not removed: removing it would shift the numbers of fingers still down.
        fingers[number] = null;
    }

    // Events count in the window's units, whatever its pixels.
    Vector2 Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(screen.Handle, &width, &height);
            // At least 1 each way, so that no conversion has to work with a window of size zero.
            return new(Math.Max(1, width), Math.Max(1, height));
        }
    }

    Vector2 Place(float x, float y) => World.FromWindow(new(x, y), Size.X, Size.Y);

    /// <summary>
    /// SDL gives a finger's place as a share of the window: .5 in a window 800 wide is 400.
    /// </summary>
    Vector2 Place(SDL_TouchFingerEvent finger) => Place(finger.x * Size.X, finger.y * Size.Y);

    static Key KeyOf(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_A => Key.A,
        SDL_Keycode.SDLK_C => Key.C,
        SDL_Keycode.SDLK_V => Key.V,
        SDL_Keycode.SDLK_X => Key.X,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        _ => Key.None,
    };

    // Text comes only while a field has the keys; an input method opens its list of characters at the caret.
    void FollowFocus()
    {
        if (world.Focus is not InputField field)
        {
            // Stopped only if it was started, and typing must become null so that the next field
            // starts it again.
            if (typing is not null) SDL_StopTextInput(screen.Handle);
            typing = null;
            return;
        }
        var foot = World.ToWindow(field.CaretPlace, Size.X, Size.Y);
        // Height is added in the world to reach the caret's top, while in the window y grows
        // downwards: a foot at 300 and a head at 270 give a caret 30 high.
        var head = World.ToWindow(field.CaretPlace + new Vector2(0, field.Node.Height), Size.X, Size.Y);
        var caret = new SDL_Rect { x = (int)head.X, y = (int)head.Y, w = 1, h = Math.Max(1, (int)(foot.Y - head.Y)) };
        // Comes by after each picture, so SDL is troubled only when the field or its caret has
        // changed.
        if (typing?.Field == field && typing.Value.Caret.Equals(caret)) return;
        SDL_SetTextInputArea(screen.Handle, &caret, 0);
        // Started once; going from one field straight to another only moves the area.
        if (typing is null) SDL_StartTextInput(screen.Handle);
        typing = (field, caret);
    }
}
