/*
 * Lets an Endpoint be sent directly: each SendAsync wraps it in a new ApiClient and hands back
 * that client's task, so no client is kept between calls. DefineNetwork.Send relies on the longer
 * overload, which also takes the error callback and the handling flags.
 */
using Orvel.Messages;

namespace Orvel.Game;

public static class EndpointExtends
{
    /// <inheritdoc cref="ApiClient{REQUEST, RESPONSE}.SendAsync(REQUEST)"/>
    public static Task<ApiResponse<RESPONSE>> SendAsync<REQUEST, RESPONSE>(this Endpoint<REQUEST, RESPONSE> endpoint, REQUEST? request)
        where REQUEST : Message
        where RESPONSE : Message =>
        new ApiClient<REQUEST, RESPONSE>(endpoint).SendAsync(request);

    /// <inheritdoc cref="ApiClient{REQUEST, RESPONSE}.SendAsync(REQUEST, Func{int, bool}, ApiRequestHandling)"/>
    public static Task<ApiResponse<RESPONSE>> SendAsync<REQUEST, RESPONSE>(
        this Endpoint<REQUEST, RESPONSE> endpoint, REQUEST? request, Func<int, bool>? onError, ApiRequestHandling handling)
        where REQUEST : Message
        where RESPONSE : Message =>
        new ApiClient<REQUEST, RESPONSE>(endpoint).SendAsync(request, onError, handling);
}
